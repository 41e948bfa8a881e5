import { useCallback, useRef, useState } from 'react';
import { hasFailed as isFailure } from './createServerAction';

/** Tells whether the read that was sent last has failed. Each read is given to `follow`. */
export function useReadFailure() {
  const [hasFailed, setHasFailed] = useState(false);
  const lastRead = useRef<unknown>(null);

  const follow = useCallback(async (read: unknown) => {
    lastRead.current = read;
    const completed = await read;
    if (lastRead.current === read) setHasFailed(isFailure(completed));
    return completed;
  }, []);

  return { hasFailed, follow };
}
