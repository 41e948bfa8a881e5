import { getReadableColor, useThemeColor } from '@yav/ui';
import type { ReactNode } from 'react';
import {
  Dimensions,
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

/** Known from the start, so that the first frame needn't wait for a measurement. */
const FIRST_METRICS = initialWindowMetrics ?? {
  // Browsers tell them later, and seldom have any.
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
};

/**
 * Around the whole app: keeps it clear of what the phone lays over the window's sides and bottom,
 * on Android the keyboard too. The top is left to the `SafeArea`.
 */
export function SafeAreas({ children }: SafeAreaProps) {
  const { backgroundColor } = useThemeColor();
  const isLight = getReadableColor(BLACK, backgroundColor) === BLACK;

  return (
    <SafeAreaProvider initialMetrics={FIRST_METRICS} style={styles.all}>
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
