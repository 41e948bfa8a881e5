import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  PanResponder,
  type PanResponderGestureState,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useConfig } from '../config/useConfig';
import { clampToWindow, type Point, type Size } from './dragBounds';

type DraggableWrapperProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** A finger never lies quite still: below this, a movement is still a tap on the content. */
const DRAG_THRESHOLD = 4;

export function DraggableWrapper({ children, style }: DraggableWrapperProps) {
  const { headerHeight, setIsScrollEnabled } = useConfig();
  const window = useWindowDimensions();
  const [isDragging, setIsDragging] = useState(false);
  const wrapperRef = useRef<ComponentRef<typeof View>>(null);
  const translation = useRef(new Animated.ValueXY()).current;
  /** Where the user left the content. */
  const resting = useRef<Point>({ x: 0, y: 0 });
  /** Where it stands: elsewhere while what opened in it would reach out of the window. */
  const shown = useRef<Point>({ x: 0, y: 0 });
  const origin = useRef<Point | null>(null);
  const size = useRef<Size | null>(null);

  // The responder is made once; what it reads at the end of a drag has to be today's.
  const bounds = useRef({ headerHeight, window });
  bounds.current = { headerHeight, window };

  /** The nearest translation that keeps the content inside the window. */
  const moveInside = (place: Point): Point => {
    if (origin.current == null || size.current == null) {
      return place;
    }
    const { x, y } = origin.current;
    const corner = clampToWindow(
      { x: x + place.x, y: y + place.y },
      size.current,
      bounds.current.window,
      bounds.current.headerHeight,
    );
    return { x: corner.x - x, y: corner.y - y };
  };

  const measureOrigin = () => {
    wrapperRef.current?.measureInWindow((x, y) => {
      origin.current = { x, y };
    });
  };

  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    const last = size.current;
    size.current = { width, height };

    if (last == null) {
      measureOrigin();
    } else if (origin.current != null) {
      // Anchored at its bottom right corner, the content grows up and to the left.
      origin.current = {
        x: origin.current.x - (width - last.width),
        y: origin.current.y - (height - last.height),
      };
      shown.current = moveInside(resting.current);
      translation.setValue(shown.current);
    }
  };

  // After a rotation the old place may lie outside the window: back to where it was laid out.
  const isFirstWindow = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the window changes
  useEffect(() => {
    if (isFirstWindow.current) {
      isFirstWindow.current = false;
      return;
    }
    resting.current = { x: 0, y: 0 };
    shown.current = resting.current;
    translation.setValue(shown.current);
    size.current = null;
    measureOrigin();
  }, [window.width, window.height]);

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
  const follow = ({ moveX, moveY }: PanResponderGestureState): Point => ({
    x: shown.current.x + moveX - touchStart.current.x,
    y: shown.current.y + moveY - touchStart.current.y,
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
        translation.stopAnimation();
        translation.setValue(shown.current);
      },
      onPanResponderMove: (_, gesture) => translation.setValue(follow(gesture)),
      onPanResponderRelease: (_, gesture) => {
        endDrag.current();
        resting.current = moveInside(follow(gesture));
        shown.current = resting.current;
        Animated.spring(translation, { toValue: resting.current, useNativeDriver: false }).start();
      },
      onPanResponderTerminate: () => {
        endDrag.current();
        translation.setValue(shown.current);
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
