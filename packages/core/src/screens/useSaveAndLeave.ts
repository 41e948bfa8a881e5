import { closeKeyboard, useStableCallback } from '@yav/ui';
import { useContext } from 'react';
import { showDeviceToast } from '../device/showDeviceToast';
import { watchSession } from '../server/openSession';
import { ScreenWorkContext } from '../store/SavedFields';
import { useSaveOnce } from '../store/useSaveOnce';
import { useTranslator } from '../translations/useTranslator';
import { type Navigation, useNavigation } from './useNavigation';

/** Waits for what the screen's fields have under way; false, after saying why, when one can't end. */
export function useFinishedFields() {
  const { t } = useTranslator();
  const fieldWork = useContext(ScreenWorkContext);
  return async () => {
    const isSameSession = watchSession();
    const [held] = (await fieldWork?.finish()) ?? [];
    if (held && isSameSession()) {
      showDeviceToast('error', t('Base_Error'), `${held.field} ${t(held.message, held.values)}`);
    }
    return !held && isSameSession();
  };
}

/**
 * A write after which the screen is left: only once it has succeeded, and not if the user has
 * gone elsewhere in the meantime. What the screen's fields have under way ends before.
 */
export function useSaveAndLeave<Arguments extends unknown[]>(
  write: (...args: Arguments) => unknown,
  leave?: (navigation: Navigation) => void,
) {
  const navigation = useNavigation();
  const finishFields = useFinishedFields();
  const fieldWork = useContext(ScreenWorkContext);
  // What a field hands over at the end is in the write of after.
  const writeNow = useStableCallback(write);
  return useSaveOnce(
    async (...args: Arguments) => {
      // Whoever goes on typing would see it go with the screen.
      if (leave) closeKeyboard();
      if (!(await finishFields())) return;
      const endSave = leave && fieldWork?.takeFields();
      try {
        return await writeNow(...args);
      } finally {
        endSave?.();
      }
    },
    () => {
      if (navigation.isFocused()) leave?.(navigation);
    },
  );
}
