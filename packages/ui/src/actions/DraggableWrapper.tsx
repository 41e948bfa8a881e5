import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  PanResponder,
  type PanResponderGestureState,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useConfig } from '../config/useConfig';
import type { Point } from './dragBounds';
import { useDragPlace } from './useDragPlace';

type DraggableWrapperProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** A finger never lies quite still: below this, a movement is still a tap on the content. */
const DRAG_THRESHOLD = 4;

export function DraggableWrapper({ children, style }: DraggableWrapperProps) {
  const { setIsScrollEnabled } = useConfig();
  const [isDragging, setIsDragging] = useState(false);
  const { wrapperRef, translation, handleLayout, follow, drop, putBack } = useDragPlace();

  // The responder is made once; what it calls has to be today's.
  const setScrolling = useRef(setIsScrollEnabled);
  setScrolling.current = setIsScrollEnabled;

  const dragging = useRef(false);
  const endDrag = useRef(() => {});
  endDrag.current = () => {
    dragging.current = false;
    setIsDragging(false);
    setScrolling.current(true);
  };

  /** The toolkit counts from the movement that made it a drag: the content would lag behind. */
  const touchStart = useRef<Point>({ x: 0, y: 0 });
  const getWay = ({ moveX, moveY }: PanResponderGestureState): Point => ({
    x: moveX - touchStart.current.x,
    y: moveY - touchStart.current.y,
  });

  const responder = useRef(
    PanResponder.create({
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) => {
        touchStart.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
        return false;
      },
      onStartShouldSetPanResponder: () => false,
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > DRAG_THRESHOLD,
      onPanResponderGrant: () => {
        dragging.current = true;
        setIsDragging(true);
        setScrolling.current(false);
        putBack();
      },
      onPanResponderMove: (_, gesture) => follow(getWay(gesture)),
      onPanResponderRelease: (_, gesture) => {
        endDrag.current();
        drop(getWay(gesture));
      },
      onPanResponderTerminate: () => {
        endDrag.current();
        putBack();
      },
    }),
  ).current;

  useEffect(
    () => () => {
      if (dragging.current) {
        setScrolling.current(true);
      }
    },
    [],
  );

  return (
    <Animated.View
      ref={wrapperRef}
      onLayout={handleLayout}
      {...responder.panHandlers}
      style={[
        styles.wrapper,
        { opacity: isDragging ? 0.7 : 1, transform: translation.getTranslateTransform() },
        style,
      ]}
    >
      {children}
      {/* A fast mouse is ahead of the content: what it passes must not take the drag, nor may the
          content take the drop for a click. */}
      {isDragging && <View style={styles.shield} />}
    </Animated.View>
  );
}

// In a browser, a drag that selected the texts under it would be taken away from the wrapper.
const styles = StyleSheet.create({
  wrapper: { zIndex: 100, userSelect: 'none' },
  shield: {
    position: 'absolute',
    zIndex: 100,
    top: -3000,
    bottom: -3000,
    left: -3000,
    right: -3000,
  },
});
