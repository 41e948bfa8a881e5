/*
 * Draws a pie, or a donut when `hole` is given. Values become shares of a full turn, laid one
 * after another, and getSlicePath makes an outline of each. The shine, the hole and its content
 * are painted on top in that order, so their place in the markup matters.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Defs, Path, RadialGradient, Stop, Svg } from '../../platform/svg';
import type { PieSlice } from './chartTypes';
import { getSlicePath } from './getSlicePath';

/** A selected slice grows by this. */
export const GROWTH = 1.1;

type SlicesProps = {
  slices: PieSlice[];
  isSelected: (slice: PieSlice) => boolean;
  showGradient: boolean;
  radius: number;
  /** The hole of a donut, and what stands in it. */
  hole?: { radius: number; color: string; content: ReactNode };
  onPress: (slice: PieSlice) => void;
};

export function Slices({ slices, isSelected, showGradient, radius, hole, onPress }: SlicesProps) {
  // The drawing has room for a grown slice from the start, so selecting one neither cuts it off
  // nor changes the size of the chart.
  const reach = radius * GROWTH;
  const total = slices.reduce((sum, { value }) => sum + Math.max(0, value), 0);

  let end = 0;
  const paths = slices.map((slice) => {
    const start = end;
    // Values 1 and 3 take the shares 0 to 0.25 and 0.25 to 1. A negative value counts as 0 here
    // and in the total, so the shares still add up to one turn.
    end += Math.max(0, slice.value) / total;
    return getSlicePath(start, end, isSelected(slice) ? reach : radius);
  });

  // The view box puts 0 0 in the middle, where the slice paths start. The shine lets presses
  // through to the slices under it.
  return (
    <View>
      <Svg
        width={2 * reach}
        height={2 * reach}
        viewBox={`${-reach} ${-reach} ${2 * reach} ${2 * reach}`}
      >
        {slices.map((slice, index) => (
          <Path
            key={index}
            accessibilityLabel={slice.label}
            d={paths[index]}
            fill={slice.color}
            onPress={() => onPress(slice)}
          />
        ))}
        {showGradient && (
          <>
            <Defs>
              <RadialGradient id="chartShine" cx="50%" cy="50%" r="50%">
                <Stop offset="0" stopColor="white" stopOpacity={0.8} />
                <Stop offset="1" stopColor="white" stopOpacity={0} />
              </RadialGradient>
            </Defs>
            <Circle r={radius} fill="url(#chartShine)" pointerEvents="none" />
          </>
        )}
        {hole && <Circle r={hole.radius} fill={hole.color} />}
      </Svg>
      {hole && (
        <View pointerEvents="none" style={styles.holeContent}>
          {hole.content}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  holeContent: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
