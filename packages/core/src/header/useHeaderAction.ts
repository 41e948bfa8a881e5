import { useStableCallback } from '@yav/ui';
import { useEffect } from 'react';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { headerActionsProvider } from './HeaderActionsProvider';
import type { HeaderAction } from './HeaderOptions';

type TranslatedAction = Omit<
  HeaderAction,
  'title' | 'onPress' | 'customComponent' | 'indicator'
> & {
  title: TextKey;
  onPress: () => unknown;
};

/**
 * Offers an action in a screen's header. Where several screens in the stack share one, those that
 * aren't in front give null in place of its `actionID`: the press is then for the record in front.
 */
export function useHeaderAction(
  actionID: string | null,
  {
    key,
    title,
    order = 10,
    iconName,
    iconColor,
    hideIf,
    disableIf,
    showInHeader,
    onPress,
  }: TranslatedAction,
) {
  const { t } = useTranslator();
  const press = useStableCallback(onPress);

  useEffect(() => {
    if (!actionID) return;
    headerActionsProvider.registerModel(actionID, {
      actions: [
        {
          key,
          order,
          iconName,
          iconColor,
          title: t(title),
          hideIf,
          disableIf,
          showInHeader,
          onPress: () => press(),
        },
      ],
    });
  }, [t, actionID, key, title, order, iconName, iconColor, hideIf, disableIf, showInHeader, press]);
}
