import { useCallback, useEffect, useRef, useState } from 'react';
import { useStableCallback } from '../utils/hooks';

type ReplacedRecord<T> = {
  onChangeValue?: (record: T | null) => void;
  /**
   * With it, a scanned text takes the place of the chosen record only once it has found another. It
   * hears of the record that stays, as the text names the same one or none (`isFound`), and hands it
   * over as the value again.
   */
  onKeepRecord?: (record: T, isFound: boolean) => void;
};

export type KeepRecord<T> = ReplacedRecord<T>['onKeepRecord'];

export const isSameRecord = (one: object, other: object) =>
  one === other || ('id' in one && 'id' in other && one.id === other.id);

/** The chosen record while a scanned text is searched that may take its place. */
export function useReplacedRecord<T extends object>({
  onChangeValue,
  onKeepRecord,
}: ReplacedRecord<T>) {
  const replaced = useRef<T | null>(null);
  /** How many texts have found nothing. */
  const lostTexts = useRef(0);
  const [successor, setSuccessor] = useState<T | null>(null);
  const changeValue = useStableCallback(onChangeValue);

  // After the redraw without the record before: what was entered for that one goes with it.
  useEffect(() => {
    if (!successor) return;
    setSuccessor(null);
    changeValue(successor);
  }, [successor, changeValue]);

  const replace = useStableCallback((record: T | string | null) => {
    if (onKeepRecord && record && typeof record === 'object') replaced.current = record;
    else changeValue(null);
  });
  const forget = useCallback(() => {
    replaced.current = null;
  }, []);
  const giveUp = useCallback(() => {
    if (!replaced.current) return;
    replaced.current = null;
    changeValue(null);
  }, [changeValue]);

  /** Takes what alone answers the text, or null; false while no record is being replaced. */
  const settle = useStableCallback((found: T | null) => {
    const record = replaced.current;
    if (!record) return false;
    if (found && !isSameRecord(found, record)) {
      giveUp();
      setSuccessor(found);
    } else {
      replaced.current = null;
      if (!found) lostTexts.current += 1;
      onKeepRecord?.(record, found !== null);
    }
    return true;
  });

  return { replace, giveUp, forget, settle, lostTexts };
}
