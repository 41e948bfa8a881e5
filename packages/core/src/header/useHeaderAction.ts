/*
 * Translates a single action and registers it under the screen's `actionID`. Registrations are
 * merged by key, so several calls with different keys can serve one header.
 */
import { useStableCallback } from '@yav/ui';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import type { HeaderAction } from './HeaderOptions';
import { useHeaderOptions } from './useHeaderOptions';

type TranslatedAction = Omit<
  HeaderAction,
  'title' | 'onPress' | 'customComponent' | 'indicator'
> & {
  title: TextKey;
  onPress: () => unknown;
};

/** Offers an action in a screen's header. */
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
  // Keeps one identity while calling the latest `onPress`, so a handler written inline doesn't
  // register the action again on each render.
  const press = useStableCallback(onPress);

  useHeaderOptions(
    actionID,
    () => ({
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
          // Drops whatever arguments and result the press has.
          onPress: () => press(),
        },
      ],
    }),
    [t, key, title, order, iconName, iconColor, hideIf, disableIf, showInHeader, press],
  );
}
