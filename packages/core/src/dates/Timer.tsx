import { Text, useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native';
import { formatDurationPattern } from '../values/durations';

const TICK_MS = 1_000;
const WIDE_WINDOW = 360;

type TimerProps = {
  /** Milliseconds. */
  time?: number;
  isPaused?: boolean;
  /** Adds milliseconds to the time; must keep its identity. */
  addCount: (milliseconds: number) => void;
  timerFormat: string;
  fontSize?: number;
  style?: StyleProp<TextStyle>;
};

export function Timer({
  time = 0,
  isPaused = true,
  addCount,
  timerFormat,
  fontSize,
  style,
}: TimerProps) {
  const { secondaryColor_dark } = useThemeColor();
  const { width } = useWindowDimensions();

  // Each change of the time starts the second anew, so a time just given is shown for a whole one.
  useEffect(() => {
    if (isPaused) return;
    const timer = setInterval(() => {
      if (typeof time === 'number') addCount(TICK_MS);
      else console.warn('Timer: something went wrong');
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [time, isPaused, addCount]);

  return (
    <Text
      fontSize={fontSize ?? (width > WIDE_WINDOW ? 36 : 26)}
      textColor={secondaryColor_dark.background}
      numberOfLines={1}
      style={[styles.time, style]}
    >
      {formatDurationPattern(time, timerFormat)}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Figures of one width, so that the time stands still while it runs.
  time: { fontWeight: 'bold', fontVariant: ['tabular-nums'] },
});
