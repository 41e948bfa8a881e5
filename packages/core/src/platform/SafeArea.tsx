import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';

type SafeAreaProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** Around the whole app: measures what the phone's own bars cover. */
export function SafeAreas({ children }: SafeAreaProps) {
  // Known from the start, so that the first frame needn't wait for a measurement.
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.all}>
      {children}
    </SafeAreaProvider>
  );
}

/** Keeps its content clear of the bar at the top. */
export function SafeArea({ children, style }: SafeAreaProps) {
  return (
    <SafeAreaView edges={['top']} style={style}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
