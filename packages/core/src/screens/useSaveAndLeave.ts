import { closeKeyboard, useStableCallback } from '@yav/ui';
import { useContext } from 'react';
import { showDeviceToast } from '../device/showDeviceToast';
import { watchSession } from '../server/openSession';
import { ScreenWorkContext } from '../store/SavedFields';
import { useSaveOnce } from '../store/useSaveOnce';
import { useScreenKey } from '../store/useScreenKey';
import { useIsWriting, writingScreens } from '../store/writingScreens';
import { useTranslator } from '../translations/useTranslator';
import { useLeaving } from './useLeaving';
import type { Navigation } from './useNavigation';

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
 * The write of a screen, after which it is left: only once it has succeeded, and not before its user is
 * there. What the screen's fields have under way ends before. It doesn't begin while another change is under
 * way, on the screen or on one that was opened from it: the record would be ended as it was before.
 */
export function useSaveAndLeave<Arguments extends unknown[]>(
  write: (...args: Arguments) => unknown,
  leave?: (navigation: Navigation) => void,
) {
  const leaveBy = useLeaving();
  const finishFields = useFinishedFields();
  const fieldWork = useContext(ScreenWorkContext);
  const screenKey = useScreenKey();
  const isWriting = useIsWriting();
  // What a field hands over at the end is in the write of after.
  const writeNow = useStableCallback(write);
  const { save, isSaving } = useSaveOnce(
    async (...args: Arguments) => {
      // Whoever goes on typing would see it go with the screen.
      if (leave) closeKeyboard();
      if (!(await finishFields())) return;
      const release = leave && fieldWork?.takeFields();
      try {
        return await writeNow(...args);
      } finally {
        release?.();
      }
    },
    () => leave && leaveBy(leave),
  );
  const saveAlone = useStableCallback(async (...args: Arguments) => {
    if (!writingScreens.has(screenKey)) await save(...args);
  });
  return { save: saveAlone, isSaving: isSaving || isWriting };
}
