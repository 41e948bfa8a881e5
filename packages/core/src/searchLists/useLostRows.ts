import { useEffect, useRef, useState } from 'react';

/**
 * Counts how often another record's rows have taken the place of those that a list has shown: a
 * write that another screen had sent may end with a read. The list then has to ask for its own again.
 */
export function useLostRows(ownerId: unknown, isForeign: boolean): number {
  const shownOwner = useRef<unknown>(null);
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (isForeign && shownOwner.current === ownerId) setCount((before) => before + 1);
    shownOwner.current = isForeign ? null : ownerId;
  }, [ownerId, isForeign]);
  return count;
}
