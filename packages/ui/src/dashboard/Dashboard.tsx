/*
 * Draws lines of graphs in a scroll view, with an optional footer for the last update. For each
 * line dashboardLayout first picks the graphs to draw, then works out their common width from how
 * many are left. A graph with a customChart shows that element, the others go to ChartRender.
 */
import { cloneElement, type ReactElement } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import type { ChartDataset } from '../charts/ChartPoint';
import { ChartRender } from '../charts/ChartRender';
import { ScrollView } from '../elements/ScrollView';
import { Text } from '../elements/Text';
import type { Translator } from '../utils/texts';
import { getDrawnGraphs, getGraphWidth } from './dashboardLayout';

export type DashboardGraph = {
  type?: string;
  title?: string;
  /**
   * Only the first dataset decides whether there is something to draw: if it is empty or absent
   * the graph is left out, unless it has a customChart.
   */
  dataList?: ChartDataset[] | null;
  customChart?: ReactElement<{ widthGraph?: number }> | null;
};

export type DashboardLine = { graphList: DashboardGraph[] };

type DashboardProps = {
  style?: StyleProp<ViewStyle>;
  lineList?: DashboardLine[] | null;
  hideCardBackground?: boolean;
  translator?: Translator;
  lastUpdate?: string | null;
  displayLastUpdate?: boolean;
  /**
   * Taken as it is for each graph, whatever the window or their number; 0 counts as not given.
   */
  chartWidth?: number;
};

export function Dashboard({
  style,
  lineList,
  hideCardBackground = false,
  translator,
  lastUpdate,
  displayLastUpdate = false,
  chartWidth,
}: DashboardProps) {
  const window = useWindowDimensions();

  const renderLine = ({ graphList }: DashboardLine, lineIndex: number) => {
    const graphs = getDrawnGraphs(graphList);
    // Counts the graphs after the choice: three with one empty, in a window of 900, get 450 each
    // and not 300.
    const widthGraph = getGraphWidth(chartWidth, graphs.length, window.width);

    return (
      <View key={lineIndex} style={styles.line}>
        {graphs.map(({ customChart, dataList, title, type }, index) =>
          customChart == null ? (
            <ChartRender
              key={index}
              dataList={dataList}
              title={title}
              type={type}
              widthGraph={widthGraph}
              hideCardBackground={hideCardBackground}
              translator={translator}
            />
          ) : (
            cloneElement(customChart, { key: index, widthGraph })
          ),
        )}
      </View>
    );
  };

  // A null lineList gives no lines, but the footer can still show; it needs both displayLastUpdate
  // and a lastUpdate.
  return (
    <ScrollView style={style}>
      {(lineList ?? []).map(renderLine)}
      {displayLastUpdate && lastUpdate != null && (
        <Text style={styles.footer}>
          {`${translator?.('Base_LastUpdate') ?? 'Last update'} : ${lastUpdate}`}
        </Text>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
  footer: { textAlign: 'center', marginTop: 20 },
});
