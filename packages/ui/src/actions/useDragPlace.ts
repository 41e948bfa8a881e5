import { type ComponentRef, useEffect, useRef } from 'react';
import { Animated, type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';
import { useConfig } from '../config/useConfig';
import { clampToWindow, type Point, type Size } from './dragBounds';

/**
 * Where dragged content stands, as the way from where it was laid out. At rest it is always inside
 * the window. What moves it keeps working with the functions of the first drawing.
 */
export function useDragPlace() {
  const { headerHeight } = useConfig();
  const window = useWindowDimensions();
  const wrapperRef = useRef<ComponentRef<typeof View>>(null);
  const translation = useRef(new Animated.ValueXY()).current;
  /** Where the user left the content. */
  const resting = useRef<Point>({ x: 0, y: 0 });
  /** Where it stands: elsewhere while what opened in it would reach out of the window. */
  const shown = useRef<Point>({ x: 0, y: 0 });
  const origin = useRef<Point | null>(null);
  const size = useRef<Size | null>(null);
  const bounds = useRef({ headerHeight, window });
  bounds.current = { headerHeight, window };

  /** The nearest translation that keeps the content inside the window. */
  const moveInside = (place: Point): Point => {
    if (origin.current == null || size.current == null) return place;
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

  const getMoved = (way: Point): Point => ({
    x: shown.current.x + way.x,
    y: shown.current.y + way.y,
  });
  return {
    wrapperRef,
    translation,
    handleLayout,
    /** Shows the content this far from where it stands. */
    follow: (way: Point) => translation.setValue(getMoved(way)),
    /** Leaves it there, or at the nearest place inside the window. */
    drop: (way: Point) => {
      resting.current = moveInside(getMoved(way));
      shown.current = resting.current;
      Animated.spring(translation, { toValue: resting.current, useNativeDriver: false }).start();
    },
    putBack: () => {
      translation.stopAnimation();
      translation.setValue(shown.current);
    },
  };
}
