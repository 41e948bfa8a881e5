import { useDispatch, useEffectInFront, useReturnEffect, useSelector } from '@yav/core';
import { useEffect, useRef } from 'react';
import { needUpdateDistance, resetDistance } from './distanceSlice';

/**
 * Opens a line's form without a distance under way, and keeps for it whether one is due. The store
 * notes that for all forms at once, and one that opens in another menu clears it.
 */
export function useOwnDistance() {
  const dispatch = useDispatch();
  const isDue = useSelector(({ distance }) => distance.needUpdateDistance);
  const wasDue = useRef(false);

  useEffect(() => {
    dispatch(resetDistance());
  }, [dispatch]);
  useReturnEffect(() => dispatch(needUpdateDistance(wasDue.current)));
  useEffectInFront(() => {
    wasDue.current = isDue;
  }, [isDue]);
}
