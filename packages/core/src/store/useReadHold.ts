import { useEffect, useState } from 'react';
import { watchPatience } from '../server/writesUnderWay';

/**
 * Whether a write waits for the record that is read again. Not for as long as a server can be silent,
 * as a request may have got lost on its way: one with the version of before is refused, and told so.
 */
export function useReadHold(isReading: boolean): boolean {
  const [isLong, setIsLong] = useState(false);

  useEffect(() => {
    if (!isReading) return;
    const stopWatching = watchPatience(setIsLong);
    return () => {
      stopWatching();
      setIsLong(false);
    };
  }, [isReading]);

  return isReading && !isLong;
}
