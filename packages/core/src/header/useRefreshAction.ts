import { useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { headerActionsProvider } from './HeaderActionsProvider';
import type { HeaderAction } from './HeaderOptions';

type RefreshOptions = Pick<HeaderAction, 'order' | 'hideIf'> & {
  key?: string;
  /** Beside the title, in place of the menu. */
  showInHeader?: boolean;
};

/** Offers in a screen's header to load what it shows anew. `load` must keep its identity. */
export function useRefreshAction(
  actionID: string | null,
  titleKey: TextKey,
  load: () => unknown,
  { key = 'refreshConfig', order = 10, hideIf = false, showInHeader = false }: RefreshOptions = {},
) {
  const I18n = useTranslator();
  const { primaryColor } = useThemeColor();
  const iconColor = showInHeader ? primaryColor.background : undefined;

  useEffect(() => {
    if (!actionID) return;
    headerActionsProvider.registerModel(actionID, {
      actions: [
        {
          key,
          order,
          iconName: 'arrow-repeat',
          iconColor,
          title: I18n.t(titleKey),
          hideIf,
          showInHeader,
          onPress: load,
        },
      ],
    });
  }, [I18n, actionID, titleKey, load, key, order, hideIf, showInHeader, iconColor]);
}
