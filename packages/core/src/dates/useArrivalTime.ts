import { useCallback, useState } from 'react';
import { useReturnEffect } from '../screens/useReturnEffect';
import { useAppReturn } from './useAppReturn';

/**
 * The time at which the user has come to the screen, which may have been there for days. As long as
 * `isHeld` says so, it stays what it was; `renewTime` makes it the present one.
 */
export function useArrivalTime(isHeld?: () => boolean) {
  const [time, setTime] = useState(() => new Date());
  const renewTime = useCallback(() => setTime(new Date()), []);
  const handleReturn = () => {
    if (!isHeld?.()) renewTime();
  };
  useReturnEffect(handleReturn);
  useAppReturn(handleReturn);
  return { time, renewTime };
}
