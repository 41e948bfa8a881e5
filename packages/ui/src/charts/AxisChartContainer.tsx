import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Translator } from '../utils/texts';
import { ChartContainer } from './ChartContainer';
import type { ChartDataset } from './ChartPoint';
import { ChartTitle } from './ChartTitle';
import { DetailsPopup } from './DetailsPopup';
import type { useDetailsPopup } from './useDetailsPopup';

type AxisChartContainerProps = ComponentProps<typeof ChartContainer> & {
  title?: string;
  rotateLabel: boolean;
  popup: ReturnType<typeof useDetailsPopup>['popup'];
  translator?: Translator;
};

/** What bar and line charts take alike. */
export type AxisChartProps = Partial<Omit<AxisChartContainerProps, 'popup' | 'children'>> & {
  datasets?: ChartDataset[] | null;
  spacing?: number;
};

/** What bar and line charts have around them: the card, the title, the details of a pressed point. */
export const AxisChartContainer = ({
  title,
  rotateLabel,
  popup,
  translator,
  children,
  ...container
}: AxisChartContainerProps) => (
  <ChartContainer {...container}>
    {children}
    <View style={rotateLabel && styles.belowLabels}>
      <ChartTitle title={title} align />
    </View>
    <DetailsPopup {...popup} translator={translator} />
  </ChartContainer>
);

// Slanted labels reach into this room, whether a title follows or not.
const styles = StyleSheet.create({ belowLabels: { marginTop: 30 } });
