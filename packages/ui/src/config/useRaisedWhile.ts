import { type RefObject, useContext, useLayoutEffect } from 'react';
import { raiseAncestors } from '../platform/raiseAncestors';
import { RaiseContext, raisedStyle } from './RaiseContext';

/**
 * Keeps what opens out of a view over everything that follows it on the screen, wherever the view
 * stands. The answer is the view's own style; the view must not be `collapsable`.
 */
export function useRaisedWhile(isOpen: boolean, viewRef: RefObject<unknown>) {
  const raise = useContext(RaiseContext);
  useLayoutEffect(() => {
    if (!isOpen) {
      return;
    }
    const lowerContainers = raise();
    const lowerAncestors = raiseAncestors(viewRef.current);
    return () => {
      lowerContainers();
      lowerAncestors();
    };
  }, [isOpen, raise, viewRef]);
  return isOpen ? raisedStyle : undefined;
}
