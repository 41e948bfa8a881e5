import { type ComponentRef, useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useMakesWay } from '../config/useMakesWay';
import { footViews, popupFootViews, reportFootChange } from './footPlaces';

type FootPlaceProps = ViewProps & { isInPopup?: boolean };

/** Holds the main buttons at the foot of a screen, or of a pop-up: toasts leave it free. */
export function FootPlace({ onLayout, isInPopup = false, style, ...props }: FootPlaceProps) {
  const viewRef = useRef<ComponentRef<typeof View>>(null);
  const views = isInPopup ? popupFootViews : footViews;
  const makesWay = useMakesWay(viewRef, 'foot') && !isInPopup;

  useEffect(() => {
    const view = viewRef.current;
    if (!view) return;
    views.add(view);
    return () => {
      views.delete(view);
    };
  }, [views]);

  return (
    <View
      {...props}
      ref={viewRef}
      style={[style, makesWay && styles.away]}
      onLayout={(event) => {
        onLayout?.(event);
        // After what follows from the new size, such as the space around a panel.
        requestAnimationFrame(reportFootChange);
      }}
    />
  );
}

const styles = StyleSheet.create({ away: { display: 'none' } });
