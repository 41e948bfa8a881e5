import { useCallback, useContext, useLayoutEffect, useRef, useState } from 'react';
import { hasFailed, isDone } from './createServerAction';
import { noteSave } from './pressedSaves';
import { noteTakenEntries } from './unsavedEntries';
import { useScreenKey } from './useScreenKey';
import { WriteHold } from './WriteHold';
import { useNoteWriting } from './writingScreens';

type SaveOptions = { isAside?: boolean };

/**
 * Runs a write that the user started by a press. A second press while it runs does nothing, and
 * what follows (closing the screen, emptying the form) happens only after success, so that
 * nothing typed is lost when the server refuses or stays silent. On a `RecordScreen` no press counts
 * while the record is read again. `isSaving` disables the button.
 */
export function useSaveOnce<Arguments extends unknown[]>(
  write: (...args: Arguments) => unknown,
  afterSuccess?: (completed: any) => void,
  { isAside = false }: SaveOptions = {},
): { save: (...args: Arguments) => Promise<void>; isSaving: boolean } {
  const [isSaving, setIsSaving] = useState(false);
  const isHeldBack = useContext(WriteHold);
  const screenKey = useScreenKey();
  const noteWriting = useNoteWriting();
  const isRunning = useRef(false);
  const latest = useRef({ write, afterSuccess, isHeldBack });
  // Before the button is seen: a press may be as quick.
  useLayoutEffect(() => {
    latest.current = { write, afterSuccess, isHeldBack };
  });

  const save = useCallback(
    async (...args: Arguments) => {
      if (isRunning.current || latest.current.isHeldBack) return;
      isRunning.current = true;
      setIsSaving(true);
      const ends = [noteSave(), noteTakenEntries(screenKey)];
      const endWriting = isAside ? undefined : noteWriting();
      let isLost = true;
      try {
        const completed = await latest.current.write(...args);
        isLost = hasFailed(completed);
        if (isDone(completed)) latest.current.afterSuccess?.(completed);
      } finally {
        for (const end of ends) end();
        endWriting?.(isLost);
        isRunning.current = false;
        setIsSaving(false);
      }
    },
    [screenKey, noteWriting, isAside],
  );

  return { save, isSaving: isSaving || isHeldBack };
}

/**
 * The same for a write that changes nothing that the screen's other buttons end, as a message about a record,
 * or a row of a list that ends itself alone: they needn't wait.
 */
export const useSaveAside = <Arguments extends unknown[]>(
  write: (...args: Arguments) => unknown,
  afterSuccess?: (completed: any) => void,
) => useSaveOnce(write, afterSuccess, { isAside: true });
