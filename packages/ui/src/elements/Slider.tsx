/*
 * Shows a track, with the current value beside it and step numbers below if wanted. The slider
 * holds the value itself: moving the thumb only updates what is shown, and the caller hears of it
 * once, on release. `defaultValue` sets the start, and a later change of it replaces what the user
 * has chosen.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TrackSlider } from '../platform/TrackSlider';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { useDigitFormat } from '../utils/digitFormats';
import { Text } from './Text';

type SliderProps = {
  minValue?: number;
  maxValue?: number;
  minLimit?: number;
  maxLimit?: number;
  step?: number;
  displayStepNumber?: boolean;
  /** Numbers of records may come as texts. */
  defaultValue?: number | string | null;
  displaySliderValue?: boolean;
  color?: Color | null;
  disabled?: boolean;
  onChange?: (value: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** More values than these couldn't be read under a track. */
const MAX_STEP_VALUES = 11;

/**
 * 0 to 10 in steps of 2 gives floor(10 / 2) + 1 = 6 values; 0 to 100 in steps of 5 would give 21,
 * which is too many, so the list stays empty. It is empty as well without a positive step.
 * Rounding to six decimals removes what binary fractions add: 3 * 0.1 is 0.30000000000000004 and
 * becomes 0.3, which also serves as text and key.
 */
function getStepValues(minValue: number, maxValue: number, step = 0): number[] {
  const count = step > 0 ? Math.floor((maxValue - minValue) / step) + 1 : 0;
  return count > MAX_STEP_VALUES
    ? []
    : Array.from({ length: Math.max(0, count) }, (_, i) =>
        Number((minValue + i * step).toFixed(6)),
      );
}

/**
 * null and undefined fall back to the minimum, while a 0 stays 0.
 */
const toValue = (value: SliderProps['defaultValue'], minValue: number) =>
  value == null || value === '' ? minValue : Number(value);

export function Slider({
  minValue = 0,
  maxValue = 100,
  minLimit,
  maxLimit,
  step,
  displayStepNumber = false,
  defaultValue,
  displaySliderValue = true,
  color,
  disabled = false,
  onChange,
  style,
}: SliderProps) {
  const Colors = useThemeColor();
  const formatDigits = useDigitFormat();
  const [value, setValue] = useState(() => toValue(defaultValue, minValue));
  const [lastDefault, setLastDefault] = useState(defaultValue);
  // Setting state during the render makes React render again at once, before the old value can be
  // seen. `lastDefault` has to change too, or the condition would stay true and the rendering
  // would never end.
  if (defaultValue !== lastDefault) {
    setLastDefault(defaultValue);
    setValue(toValue(defaultValue, minValue));
  }

  // `disabled` wins over a colour from the caller.
  const trackColor = disabled ? Colors.secondaryColor : (color ?? Colors.primaryColor);

  // The state keeps the released value as it is, but the caller gets it by way of `formatDigits`,
  // so it matches the number shown beside the track.
  const handleRelease = (released: number) => {
    setValue(released);
    onChange?.(Number(formatDigits(released)));
  };

  return (
    <View style={[styles.row, style]}>
      <View style={styles.track}>
        <TrackSlider
          value={value}
          minValue={minValue}
          maxValue={maxValue}
          minLimit={minLimit}
          maxLimit={maxLimit}
          step={step}
          disabled={disabled}
          color={trackColor.background}
          restColor={trackColor.background_light}
          onMove={setValue}
          onRelease={handleRelease}
          style={styles.slider}
        />
        {displayStepNumber && (
          <View style={styles.steps}>
            {getStepValues(minValue, maxValue, step).map((stepValue) => (
              <Text key={stepValue} fontSize={10} numberOfLines={1} style={styles.step}>
                {stepValue}
              </Text>
            ))}
          </View>
        )}
      </View>
      {displaySliderValue && <Text style={styles.value}>{formatDigits(value)}</Text>}
    </View>
  );
}

/**
 * The value has a fixed share of the width, so the track keeps its length when the number gets
 * more digits.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  track: { flex: 1 },
  slider: { height: 44 },
  steps: { flexDirection: 'row', justifyContent: 'space-between' },
  step: { width: 20, textAlign: 'center' },
  value: { width: '20%', textAlign: 'right' },
});
