/*
 * Draws an icon through react-native-svg, with one Path for each entry and a single colour for
 * all.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export type SvgPathsProps = {
  /**
   * With evenOdd, an outline inside another cuts a hole whichever way it is drawn.
   */
  paths: { d: string; evenOdd?: boolean }[];
  size: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** Draws paths over a box of 16 by 16; black without a colour. */
export function SvgPaths({ paths, size, color = 'black', style }: SvgPathsProps) {
  // The box is stretched to size: at 24, one unit of a path becomes 1.5.
  return (
    <Svg width={size} height={size} viewBox="0 0 16 16" fill={color} style={style}>
      {paths.map(({ d, evenOdd }, index) => (
        <Path key={index} d={d} fill={color} fillRule={evenOdd ? 'evenodd' : 'nonzero'} />
      ))}
    </Svg>
  );
}
