import { useStableCallback } from '@yav/ui';
import { createContext, useContext, useLayoutEffect } from 'react';
import type { FinishField } from './FieldWork';

/** Where a field tells the form around it of its work. */
export const FieldWorkContext = createContext<((finish: FinishField) => () => void) | null>(null);

/**
 * For a field that has something under way that belongs to the save: an upload, a drawing, a search.
 * While it has, it hands over what ends it; the save of the form calls that and waits, then writes the
 * record with what the field has handed over by then. Where it answers with a reason, the form stays
 * open and tells it at the field.
 */
export function useFieldWork(finish: FinishField | undefined | false): void {
  const addWork = useContext(FieldWorkContext);
  const isUnderWay = Boolean(finish);
  const finishNow = useStableCallback(finish || undefined);

  useLayoutEffect(
    () => (isUnderWay ? addWork?.(async () => finishNow()) : undefined),
    [isUnderWay, addWork, finishNow],
  );
}
