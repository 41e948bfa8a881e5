import type { TouchWatch } from './TouchWatch';
import type { NativeView } from './touchedView';

type Touch = { target: unknown };

/** For a view that is told of each touch within it, and can keep the touch for itself. */
export const createTouchProps = ({ recordTouch, isPressTaken }: TouchWatch) => ({
  onStartShouldSetResponderCapture: ({ target }: Touch) => isPressTaken(target as NativeView),
  onTouchStart: ({ target }: Touch) => recordTouch(target as NativeView),
});
