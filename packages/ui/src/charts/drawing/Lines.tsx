import { Pressable, StyleSheet, View } from 'react-native';
import { Path, Svg } from '../../platform/svg';
import { AxisFrame, PLOT_HEIGHT } from './AxisFrame';
import type { AxisChartSizes, LinePoint, LineSeries } from './chartTypes';
import { getAxisScale } from './getAxisScale';

const POINT_SIZE = 12;
const TOUCH_SIZE = 32;
/** Where lines run close to each other, a larger area would cover the points of the next one. */
const TOUCH_SIZE_AMONG_LINES = 2 * POINT_SIZE;
/** A phone keeps a picture of every drawing, and fails on one as wide as a year of days. */
const MAX_DRAWING_WIDTH = 800;
/** Half a slanted label: those of the first and the last point reach beyond them. */
const LABEL_OVERHANG = 22;

/** The usual spacing shares out the whole container: the axis and the overhangs take this of it. */
const NEAR_MISS = 50 + 2 * LABEL_OVERHANG;
/** Slanted labels that stand closer run into each other. */
const MIN_SPACING = 18;

/** Moves the points a little closer where the last ones would just miss the edge. */
const fitPoints = (
  { width, spacing, initialSpacing, endSpacing }: AxisChartSizes,
  count: number,
) => {
  const start = Math.max(LABEL_OVERHANG, Math.min(initialSpacing, width / 4));
  const lastPoint = start + spacing * Math.max(0, count - 1);
  const excess = lastPoint + LABEL_OVERHANG - width;
  if (excess <= 0) {
    return { start, spacing, contentWidth: width };
  }

  const fittingSpacing = (width - 2 * LABEL_OVERHANG) / Math.max(1, count - 1);
  return excess <= NEAR_MISS && fittingSpacing >= MIN_SPACING
    ? { start: LABEL_OVERHANG, spacing: Math.min(spacing, fittingSpacing), contentWidth: width }
    : { start, spacing, contentWidth: lastPoint + Math.max(LABEL_OVERHANG, endSpacing) };
};

type LinesProps = AxisChartSizes & {
  series: LineSeries[];
  axisColor: string;
  backgroundColor?: string;
  onPress: (point: LinePoint) => void;
};

export function Lines({ series, axisColor, backgroundColor, onPress, ...sizes }: LinesProps) {
  const scale = getAxisScale(series.flatMap(({ data }) => data.map(({ value }) => value)));
  const count = Math.max(0, ...series.map(({ data }) => data.length));
  const { start, spacing, contentWidth } = fitPoints(sizes, count);
  const getLeft = (index: number) => start + index * spacing;
  const getTop = ({ value }: LinePoint) => (1 - scale.getPlace(value)) * PLOT_HEIGHT;

  const touchSize = series.length > 1 ? TOUCH_SIZE_AMONG_LINES : TOUCH_SIZE;
  const paths = series.map(({ data }) =>
    data.map((point, at) => `${at ? 'L' : 'M'}${getLeft(at)} ${getTop(point)}`).join(''),
  );
  const drawings = Array.from({ length: Math.ceil(contentWidth / MAX_DRAWING_WIDTH) }, (_, at) => {
    const left = at * MAX_DRAWING_WIDTH;
    return { left, width: Math.min(MAX_DRAWING_WIDTH, contentWidth - left) };
  });

  return (
    <AxisFrame
      scale={scale}
      axisColor={axisColor}
      backgroundColor={backgroundColor}
      width={sizes.width}
      contentWidth={contentWidth}
      labels={(series[0]?.data ?? []).map(({ label, labelTextStyle }, index) => ({
        text: label,
        middle: getLeft(index),
        style: labelTextStyle,
      }))}
    >
      {drawings.map(({ left, width }) => (
        <Svg
          key={left}
          width={width}
          height={PLOT_HEIGHT}
          viewBox={`${left} 0 ${width} ${PLOT_HEIGHT}`}
          style={[styles.drawing, { left }]}
        >
          {series.map(({ color }, index) => (
            <Path key={index} d={paths[index]} stroke={color} strokeWidth={2} fill="none" />
          ))}
        </Svg>
      ))}
      {series.map(({ data, color }, seriesIndex) =>
        data.map((point, index) => (
          <Pressable
            key={`${seriesIndex}-${index}`}
            accessibilityRole="button"
            accessibilityLabel={`${point.label || (point.title ?? '')}: ${point.value}`}
            onPress={() => onPress(point)}
            style={[
              styles.touchArea,
              {
                left: getLeft(index) - touchSize / 2,
                top: getTop(point) - touchSize / 2,
                width: touchSize,
                height: touchSize,
              },
            ]}
          >
            <View style={[styles.point, { backgroundColor: color }]} />
          </Pressable>
        )),
      )}
    </AxisFrame>
  );
}

const styles = StyleSheet.create({
  drawing: { position: 'absolute', top: 0 },
  touchArea: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  point: { width: POINT_SIZE, height: POINT_SIZE, borderRadius: POINT_SIZE / 2 },
});
