import { useThemeColor } from '@yav/ui';
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { getShadow } from './getShadow';

type SlidingPanelProps = { distance: number; children: ReactNode };

/** Comes in from the right when it is first shown. */
export function SlidingPanel({ distance, children }: SlidingPanelProps) {
  const { backgroundColor, secondaryColor } = useThemeColor();
  const offset = useRef(new Animated.Value(distance)).current;

  useEffect(() => {
    Animated.timing(offset, {
      toValue: 0,
      duration: 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [offset]);

  return (
    <View style={styles.area}>
      <Animated.View
        style={[
          styles.panel,
          { backgroundColor },
          getShadow(secondaryColor.background, 3),
          { transform: [{ translateX: offset }] },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  panel: { flex: 1 },
});
