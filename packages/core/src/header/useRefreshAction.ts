import { useEffect } from 'react';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { headerActionsProvider } from './HeaderActionsProvider';

/** Offers in the options menu of a screen's header to load the screen anew. */
export function useRefreshAction(actionID: string | null, titleKey: TextKey, load: () => unknown) {
  const I18n = useTranslator();

  useEffect(() => {
    if (!actionID) return;
    headerActionsProvider.registerModel(actionID, {
      actions: [
        {
          key: 'refreshConfig',
          order: 10,
          iconName: 'arrow-repeat',
          title: I18n.t(titleKey),
          showInHeader: false,
          onPress: load,
        },
      ],
    });
  }, [I18n, actionID, titleKey, load]);
}
