/*
 * Puts the community slider behind props of the app's own, translating names and passing values
 * and callbacks straight on.
 */
import NativeSlider from '@react-native-community/slider';
import type { StyleProp, ViewStyle } from 'react-native';

export type TrackSliderProps = {
  value: number;
  minValue: number;
  maxValue: number;
  /**
   * Limits narrow where the thumb may go, while the track still spans minValue to maxValue.
   */
  minLimit?: number;
  maxLimit?: number;
  step?: number;
  disabled?: boolean;
  color: string;
  restColor: string;
  /**
   * Called repeatedly during a drag; onRelease follows once at its end.
   */
  onMove: (value: number) => void;
  onRelease: (value: number) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Props not named here, such as value, step and disabled, reach the slider under their own names.
 */
export function TrackSlider({
  minValue,
  maxValue,
  minLimit,
  maxLimit,
  color,
  restColor,
  onMove,
  onRelease,
  ...props
}: TrackSliderProps) {
  return (
    <NativeSlider
      {...props}
      minimumValue={minValue}
      maximumValue={maxValue}
      lowerLimit={minLimit}
      upperLimit={maxLimit}
      thumbTintColor={color}
      minimumTrackTintColor={color}
      maximumTrackTintColor={restColor}
      onValueChange={onMove}
      onSlidingComplete={onRelease}
    />
  );
}
