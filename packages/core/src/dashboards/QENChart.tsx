import { ChartRender, Text } from '@yav/ui';
import { useCallback, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAnswer } from '../server/useAnswer';
import { useTranslator } from '../translations/useTranslator';
import { areObjectsEquals } from '../values/lists';
import type { ChartValues } from './chartApi';
import { DynamicSearchForm } from './DynamicSearchForm';
import { EMPTY_CHART, loadChart, NO_POINTS, NO_VALUES } from './loadChart';

type QENChartProps = {
  actionViewName: string;
  widthGraph?: number;
  /** What names the chart: read anew, it has the chart read anew, too. */
  readWith?: unknown;
};

/** A chart that the server computes, below the form that says what it is to show. */
export function QENChart({ actionViewName, widthGraph, readWith }: QENChartProps) {
  const I18n = useTranslator();
  const [formValues, setFormValues] = useState<ChartValues>(NO_VALUES);
  const startValues = useRef<ChartValues>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another `readWith` asks again.
  const fetch = useCallback(async () => {
    const chart = await loadChart(actionViewName, formValues);
    // Later ones would put the form back while the user fills it in.
    startValues.current ??= chart.parameters;
    return { ...chart, parameters: startValues.current };
  }, [actionViewName, formValues, readWith]);
  const { answer = EMPTY_CHART, isAsking, hasFailed } = useAnswer(fetch, { keepsEarlier: true });
  const { title, type, search, parameters } = answer;
  const datasets = hasFailed ? NO_POINTS : answer.datasets;

  const handleChange = useCallback(
    (values: ChartValues) =>
      // The form also reports the values that it started with, which the chart already shows.
      setFormValues((current) =>
        areObjectsEquals(values, { ...parameters, ...current }) ? current : values,
      ),
    [parameters],
  );

  return (
    <View style={{ width: widthGraph }}>
      {search.length > 0 && (
        <DynamicSearchForm
          fields={search}
          values={parameters}
          actionViewName={actionViewName}
          onChange={handleChange}
        />
      )}
      {datasets[0].length > 0 && (
        <ChartRender
          dataList={datasets}
          title={title}
          type={type}
          widthGraph={widthGraph}
          translator={I18n.t}
        />
      )}
      {datasets[0].length === 0 &&
        (isAsking ? (
          <ActivityIndicator size="large" style={styles.noRecords} />
        ) : (
          <Text style={styles.noRecords}>{I18n.t('Base_NoRecordsFound')}</Text>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ noRecords: { textAlign: 'center', padding: 15 } });
