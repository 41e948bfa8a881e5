import { Dashboard, type DashboardGraph, type DashboardLine, Screen, WarningCard } from '@yav/ui';
import { useCallback } from 'react';
import { useRefreshAction } from '../header/useRefreshAction';
import { useReturnEffect } from '../screens/useReturnEffect';
import { useAnswer } from '../server/useAnswer';
import { useTranslator } from '../translations/useTranslator';
import { formatDateTime } from '../values/calendar';
import { createDashboardActionID } from './createDashboardActionID';
import { fetchDashboard, type MobileChartData, type MobileDashboardData } from './dashboardApi';
import { QENChart } from './QENChart';

const toGraph = (chart: MobileChartData): DashboardGraph => ({
  title: chart.chartName,
  type: chart.chartType,
  dataList: [chart.valueList ?? []],
  customChart: chart.metaActionName ? (
    <QENChart actionViewName={chart.metaActionName} readWith={chart} />
  ) : undefined,
});

const toLines = ({ dashboardLineList }: MobileDashboardData = {}): DashboardLine[] =>
  Array.isArray(dashboardLineList)
    ? dashboardLineList.map(({ chartList }) => ({ graphList: (chartList ?? []).map(toGraph) }))
    : [];

export type DashboardViewProps = {
  dashboardId?: number;
  isHeaderAction?: boolean;
  hideCardBackground?: boolean;
  displayLastUpdate?: boolean;
  chartWidth?: number;
};

export function DashboardView({
  dashboardId,
  isHeaderAction = false,
  hideCardBackground,
  displayLastUpdate = false,
  chartWidth,
}: DashboardViewProps) {
  const I18n = useTranslator();
  const fetch = useCallback(async () => {
    const dashboard = await fetchDashboard({ id: dashboardId });
    return { lines: toLines(dashboard ?? undefined), loadedOn: new Date() };
  }, [dashboardId]);
  const { answer, isAsking, hasFailed, askAgain, askQuietly } = useAnswer(fetch);
  // What was done on the other screens changes its figures.
  useReturnEffect(askQuietly);

  useRefreshAction(
    isHeaderAction ? createDashboardActionID(dashboardId) : null,
    'Base_Dashboard_RefreshConfig',
    askAgain,
  );

  if (isAsking) return <Screen loading />;
  if (!answer?.lines.length || hasFailed) {
    return <WarningCard errorMessage={I18n.t('Base_Dashboard_Misconfigured')} />;
  }
  return (
    <Dashboard
      lineList={answer.lines}
      hideCardBackground={hideCardBackground}
      displayLastUpdate={displayLastUpdate}
      lastUpdate={formatDateTime(answer.loadedOn, I18n.t('Base_DateTimeFormat'))}
      chartWidth={chartWidth}
      translator={I18n.t}
    />
  );
}
