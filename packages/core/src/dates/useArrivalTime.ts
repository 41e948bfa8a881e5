import { useState } from 'react';
import { useReturnEffect } from '../screens/useReturnEffect';
import { useAppReturn } from './useAppReturn';

/**
 * The time at which the user has come to the screen, which may have been there for days. As long as
 * `isHeld` says so, it stays what it was.
 */
export function useArrivalTime(isHeld?: () => boolean): Date {
  const [time, setTime] = useState(() => new Date());
  const renew = () => {
    if (!isHeld?.()) setTime(new Date());
  };
  useReturnEffect(renew);
  useAppReturn(renew);
  return time;
}
