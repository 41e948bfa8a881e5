import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

/**
 * The place of one row in a list. The web's views find out where they are by asking all their
 * ancestors, right after they were drawn: too much work for rows that come while scrolling.
 */
export function RowCell({ children, style, onLayout, onFocusCapture }: ViewProps) {
  const view = useRef<ComponentRef<typeof View>>(null);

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
  }, [onLayout]);

  return (
    <View ref={view} style={style} onFocusCapture={onFocusCapture}>
      {children}
    </View>
  );
}
