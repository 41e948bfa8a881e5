import { useEffect, useState } from 'react';
import { isWriteUnderWay } from '../server/writesUnderWay';

const LONGEST_HOLD_MS = 10_000;

/**
 * Whether a write waits for the record that is read again. Not for as long as a server can be silent,
 * as a request may have got lost on its way: one with the version of before is refused, and told so.
 */
export function useReadHold(isReading: boolean): boolean {
  const [isLong, setIsLong] = useState(false);

  useEffect(() => {
    if (!isReading) return;
    const timer = setInterval(() => setIsLong(!isWriteUnderWay()), LONGEST_HOLD_MS);
    return () => {
      clearInterval(timer);
      setIsLong(false);
    };
  }, [isReading]);

  return isReading && !isLong;
}
