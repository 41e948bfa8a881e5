import { ChartRender, Icon } from '@yav/ui';
import { useCallback, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnswer } from '../server/useAnswer';
import { useTranslator } from '../translations/useTranslator';
import { fetchChartById } from './dashboardApi';
import { QENChart } from './QENChart';

type RefreshChartProps = {
  style?: StyleProp<ViewStyle>;
  chartId: number;
  hideCardBackground?: boolean;
};

/** One chart of the server, which the user can load anew. */
export function RefreshChart({ style, chartId, hideCardBackground = false }: RefreshChartProps) {
  const I18n = useTranslator();
  const fetch = useCallback(() => fetchChartById(chartId), [chartId]);
  const { answer, hasFailed, askAgain } = useAnswer(fetch);
  const chart = hasFailed ? undefined : answer;
  const { metaActionName, chartType, chartName } = chart ?? {};
  const datasets = useMemo(() => [chart?.valueList ?? []], [chart]);

  if (!metaActionName && !chartType) return null;
  return (
    <View style={style}>
      <Icon
        name="arrow-clockwise"
        touchable
        accessibilityLabel={I18n.t('Base_Dashboard_RefreshConfig')}
        onPress={askAgain}
        style={styles.refresh}
      />
      {metaActionName ? (
        <QENChart actionViewName={metaActionName} readWith={chart} />
      ) : (
        <ChartRender
          dataList={datasets}
          title={chartName}
          type={chartType}
          hideCardBackground={hideCardBackground}
          translator={I18n.t}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  refresh: { position: 'absolute', top: 10, right: 10, zIndex: 1 },
});
