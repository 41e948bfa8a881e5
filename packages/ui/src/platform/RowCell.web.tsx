import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type { RowCellProps } from './RowCell';

/**
 * The place of one row in a list. The web's views find out where they are by asking all their
 * ancestors, right after they were drawn: too much work for rows that come while scrolling.
 */
export function RowCell({ index, children, style, onLayout, onFocusCapture }: RowCellProps) {
  const view = useRef<ComponentRef<typeof View>>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a row that moves keeps its size, but has to tell its new place.
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    // It reports once all is laid out, when reading the place costs nothing.
    const observer = new ResizeObserver(() => {
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
      // A screen that is hidden has no places: its list would forget where it stands.
      if (width === 0 && height === 0) return;
      onLayout?.({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent);
    });
    observer.observe(element);

    return () => observer.disconnect();
  }, [onLayout, index]);

  return (
    <View ref={view} style={style} onFocusCapture={onFocusCapture}>
      {children}
    </View>
  );
}
