import type { TouchWatch } from './TouchWatch';
import type { NativeView } from './touchedView';

type Touch = { target: unknown; nativeEvent?: { pageX: number; pageY: number } };

const getPoint = ({ nativeEvent }: Touch) =>
  nativeEvent && { x: nativeEvent.pageX, y: nativeEvent.pageY };

/** For a view that is told of each touch within it, and can keep the touch for itself. */
export const createTouchProps = ({ recordTouch, isPressTaken }: TouchWatch) => ({
  onStartShouldSetResponderCapture: ({ target }: Touch) => isPressTaken(target as NativeView),
  onTouchStart: (touch: Touch) => recordTouch(touch.target as NativeView, getPoint(touch)),
});
