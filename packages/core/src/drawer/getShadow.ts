import { hexToRgb } from '@yav/ui';
import type { ViewStyle } from 'react-native';

/** A soft shadow below an element, in a colour of the theme. */
export const getShadow = (color: string, height: number): ViewStyle => ({
  boxShadow: `0px ${height}px ${height * 2}px rgba(${hexToRgb(color)}, 0.5)`,
});
