/*
 * Listens to the touches of TouchContext and keeps in state whether the last one fell within a
 * given view. A touch with the same answer sets an equal state, which React takes for no change.
 */
import { type RefObject, useContext, useEffect, useState } from 'react';
import { isViewWithin, type NativeView } from '../platform/touchedView';
import { TouchContext } from './OutsideAlerterProvider';

export const OUTSIDE_INDICATOR = 'outside';
export const INSIDE_INDICATOR = 'inside';

type TouchPlace = typeof OUTSIDE_INDICATOR | typeof INSIDE_INDICATOR;

/** Tells whether the last touch fell inside the view of `wrapperRef`; nothing before a touch. */
export function useClickOutside({
  wrapperRef,
}: {
  wrapperRef: RefObject<NativeView | null>;
}): TouchPlace | undefined {
  const { subscribe } = useContext(TouchContext);
  const [place, setPlace] = useState<TouchPlace>();

  useEffect(
    () =>
      subscribe((touched) => {
        // Read at the time of the touch, since the ref may hold another view by then, or none.
        // Without a view the answer goes back to undefined.
        const wrapper = wrapperRef.current;
        if (wrapper == null) {
          setPlace(undefined);
        } else {
          setPlace(isViewWithin(wrapper, touched) ? INSIDE_INDICATOR : OUTSIDE_INDICATOR);
        }
      }),
    [subscribe, wrapperRef],
  );

  return place;
}
