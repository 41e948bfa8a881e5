import { type ComponentRef, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { footViews, reportFootChange } from './footPlaces';

/** Holds the main buttons at the foot of a screen: toasts leave it free. */
export function FootPlace({ onLayout, ...props }: ViewProps) {
  const viewRef = useRef<ComponentRef<typeof View>>(null);

  useEffect(() => {
    const view = viewRef.current;
    if (!view) return;
    footViews.add(view);
    return () => {
      footViews.delete(view);
    };
  }, []);

  return (
    <View
      {...props}
      ref={viewRef}
      onLayout={(event) => {
        onLayout?.(event);
        // After what follows from the new size, such as the space around a panel.
        requestAnimationFrame(reportFootChange);
      }}
    />
  );
}
