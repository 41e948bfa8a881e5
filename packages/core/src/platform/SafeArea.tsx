import { getReadableColor, useThemeColor } from '@yav/ui';
import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  StatusBar,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';

type SafeAreaProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

const BLACK = '#000000';

/**
 * Around the whole app: keeps it clear of what the phone lays over the window's sides and bottom,
 * on Android the keyboard too. The top is left to the `SafeArea`.
 */
export function SafeAreas({ children }: SafeAreaProps) {
  const { backgroundColor } = useThemeColor();
  const isLight = getReadableColor(BLACK, backgroundColor) === BLACK;

  // Known from the start, so that the first frame needn't wait for a measurement.
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.all}>
      <StatusBar barStyle={isLight ? 'dark-content' : 'light-content'} />
      <SafeAreaView edges={['left', 'right', 'bottom']} style={[styles.all, { backgroundColor }]}>
        <KeyboardAvoidingView
          behavior="padding"
          enabled={Platform.OS === 'android'}
          style={styles.all}
        >
          {children}
        </KeyboardAvoidingView>
      </SafeAreaView>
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
