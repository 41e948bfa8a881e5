import {
  type HeaderAction,
  headerActionsProvider,
  type TextKey,
  useIsFocused,
  useTranslator,
} from '@yav/core';
import { useEffect, useRef } from 'react';

type ScreenAction = Pick<HeaderAction, 'key' | 'iconName' | 'iconColor' | 'showInHeader'> & {
  title: TextKey;
  onPress: () => void;
};

/**
 * An action in the header of the screen that calls this: on the record of that screen, while the
 * store may hold another one.
 */
export function useHeaderAction(
  actionID: string,
  { key, title, iconName, iconColor, showInHeader, onPress }: ScreenAction,
) {
  const { t } = useTranslator();
  const isFocused = useIsFocused();
  const press = useRef(onPress);
  useEffect(() => {
    press.current = onPress;
  });

  useEffect(() => {
    if (!isFocused) return;
    headerActionsProvider.registerModel(actionID, {
      actions: [
        {
          key,
          order: 10,
          title: t(title),
          iconName,
          iconColor,
          showInHeader,
          onPress: () => press.current(),
        },
      ],
    });
  }, [t, isFocused, actionID, key, title, iconName, iconColor, showInHeader]);
}
