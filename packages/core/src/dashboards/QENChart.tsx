import { ChartRender, Text } from '@yav/ui';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import type { ChartValues } from './chartApi';
import { EMPTY_CHART, type LoadedChart, loadChart, NO_POINTS, NO_VALUES } from './loadChart';
import { useLatestLoad } from './useLatestLoad';

type QENChartProps = { actionViewName: string; widthGraph?: number };

const withoutPoints = (held: LoadedChart) => ({ ...held, datasets: NO_POINTS });

/** A chart that the server computes, below the form that says what it is to show. */
export function QENChart({ actionViewName, widthGraph }: QENChartProps) {
  const I18n = useTranslator();
  const startValues = useRef<ChartValues>(null);

  const fetch = useCallback(async () => {
    const chart = await loadChart(actionViewName, NO_VALUES);
    // Later ones would put the form back while the user fills it in.
    startValues.current ??= chart.parameters;
    return { ...chart, parameters: startValues.current };
  }, [actionViewName]);
  const { loaded } = useLatestLoad(fetch, EMPTY_CHART, withoutPoints);
  const { title, type, datasets } = loaded;

  return (
    <View style={{ width: widthGraph }}>
      {datasets[0].length > 0 ? (
        <ChartRender
          dataList={datasets}
          title={title}
          type={type}
          widthGraph={widthGraph}
          translator={I18n.t}
        />
      ) : (
        <Text style={styles.noRecords}>{I18n.t('Base_NoRecordsFound')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ noRecords: { textAlign: 'center', padding: 15 } });
