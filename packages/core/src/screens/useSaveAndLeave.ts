import { closeKeyboard, useStableCallback } from '@yav/ui';
import { useContext } from 'react';
import { showDeviceToast } from '../device/showDeviceToast';
import { watchSession } from '../server/openSession';
import { ScreenWorkContext } from '../store/SavedFields';
import { useSaveOnce } from '../store/useSaveOnce';
import { useScreenKey } from '../store/useScreenKey';
import { useTranslator } from '../translations/useTranslator';
import { ScreenSet, useIsScreenIn } from './ScreenSet';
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

const writing = new ScreenSet();

/**
 * The write of a screen, after which it is left: only once it has succeeded, and not before its user is
 * there. What the screen's fields have under way ends before. One write of a screen runs at a time: its
 * buttons may be drawn anew meanwhile.
 */
export function useSaveAndLeave<Arguments extends unknown[]>(
  write: (...args: Arguments) => unknown,
  leave?: (navigation: Navigation) => void,
) {
  const leaveBy = useLeaving();
  const finishFields = useFinishedFields();
  const fieldWork = useContext(ScreenWorkContext);
  const screenKey = useScreenKey();
  const isWriting = useIsScreenIn(writing);
  // What a field hands over at the end is in the write of after.
  const writeNow = useStableCallback(write);
  const { save, isSaving } = useSaveOnce(
    async (...args: Arguments) => {
      if (writing.has(screenKey)) return;
      const ends = [writing.add(screenKey)];
      try {
        // Whoever goes on typing would see it go with the screen.
        if (leave) closeKeyboard();
        if (!(await finishFields())) return;
        if (leave && fieldWork) ends.push(fieldWork.takeFields());
        return await writeNow(...args);
      } finally {
        for (const end of ends) end();
      }
    },
    () => leave && leaveBy(leave),
  );
  return { save, isSaving: isSaving || isWriting };
}
