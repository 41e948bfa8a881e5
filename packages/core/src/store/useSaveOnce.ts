import { useCallback, useEffect, useRef, useState } from 'react';
import { isDone } from './createServerAction';

/**
 * Runs a write that the user started by a press. A second press while it runs does nothing, and
 * what follows (closing the screen, emptying the form) happens only after success, so that
 * nothing typed is lost when the server refuses or stays silent.
 */
export function useSaveOnce<Arguments extends unknown[]>(
  write: (...args: Arguments) => unknown,
  afterSuccess?: (completed: any) => void,
): { save: (...args: Arguments) => Promise<void>; isSaving: boolean } {
  const [isSaving, setIsSaving] = useState(false);
  const isRunning = useRef(false);
  const latest = useRef({ write, afterSuccess });
  useEffect(() => {
    latest.current = { write, afterSuccess };
  });

  const save = useCallback(async (...args: Arguments) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsSaving(true);
    try {
      const completed = await latest.current.write(...args);
      if (isDone(completed)) latest.current.afterSuccess?.(completed);
    } finally {
      isRunning.current = false;
      setIsSaving(false);
    }
  }, []);

  return { save, isSaving };
}
