import { FittedText, Text, useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native';
import { formatDurationPattern } from '../values/durations';

const TICK_MS = 1_000;
const WIDE_WINDOW = 360;
const MAX_BIG_TEXT = 90;

type TimerProps = {
  /** Milliseconds. */
  time?: number;
  isPaused?: boolean;
  /** Adds milliseconds to the time, which may be another by now; must keep its identity. */
  addCount: (milliseconds: number, time: number) => void;
  timerFormat: string;
  /** As large as its line allows. */
  isBig?: boolean;
  style?: StyleProp<TextStyle>;
};

export function Timer({
  time = 0,
  isPaused = true,
  addCount,
  timerFormat,
  isBig = false,
  style,
}: TimerProps) {
  const { secondaryColor_dark } = useThemeColor();
  const { width } = useWindowDimensions();

  // Each change of the time starts the second anew, so a time just given is shown for a whole one.
  useEffect(() => {
    if (isPaused) return;
    const timer = setInterval(() => {
      if (typeof time === 'number') addCount(TICK_MS, time);
      else console.warn('Timer: something went wrong');
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [time, isPaused, addCount]);

  const text = formatDurationPattern(time, timerFormat);
  const look = { textColor: secondaryColor_dark.background, style: [styles.time, style] };
  return isBig ? (
    <FittedText {...look} maxSize={MAX_BIG_TEXT} text={text} />
  ) : (
    <Text {...look} fontSize={width > WIDE_WINDOW ? 36 : 26} numberOfLines={1}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Figures of one width, so that the time stands still while it runs.
  time: { fontWeight: 'bold', fontVariant: ['tabular-nums'] },
});
