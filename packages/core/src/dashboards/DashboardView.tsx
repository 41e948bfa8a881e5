import { Dashboard, type DashboardGraph, type DashboardLine, Screen, WarningCard } from '@yav/ui';
import { useCallback, useMemo } from 'react';
import { useRefreshAction } from '../header/useRefreshAction';
import { useTranslator } from '../translations/useTranslator';
import { formatDateTime } from '../values/calendar';
import { createDashboardActionID } from './createDashboardActionID';
import { fetchDashboard, type MobileChartData, type MobileDashboardData } from './dashboardApi';
import { QENChart } from './QENChart';
import { useLatestLoad } from './useLatestLoad';

const toGraph = ({
  chartName,
  chartType,
  valueList,
  metaActionName,
}: MobileChartData): DashboardGraph => ({
  title: chartName,
  type: chartType,
  dataList: [valueList ?? []],
  customChart: metaActionName ? <QENChart actionViewName={metaActionName} /> : undefined,
});

const toLines = ({ dashboardLineList }: MobileDashboardData): DashboardLine[] =>
  Array.isArray(dashboardLineList)
    ? dashboardLineList.map(({ chartList }) => ({ graphList: (chartList ?? []).map(toGraph) }))
    : [];

type LoadedDashboard = { dashboard: MobileDashboardData; loadedOn: Date | null };

const NOTHING: LoadedDashboard = { dashboard: {}, loadedOn: null };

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
    return { dashboard: dashboard ?? {}, loadedOn: new Date() };
  }, [dashboardId]);
  const { loaded, isLoading, load } = useLatestLoad(fetch, NOTHING);
  const lines = useMemo(() => toLines(loaded.dashboard), [loaded]);

  useRefreshAction(
    isHeaderAction ? createDashboardActionID(dashboardId) : null,
    'Base_Dashboard_RefreshConfig',
    load,
  );

  if (isLoading) return <Screen loading />;
  if (lines.length === 0) {
    return <WarningCard errorMessage={I18n.t('Base_Dashboard_Misconfigured')} />;
  }
  return (
    <Dashboard
      lineList={lines}
      hideCardBackground={hideCardBackground}
      displayLastUpdate={displayLastUpdate}
      lastUpdate={formatDateTime(loaded.loadedOn, I18n.t('Base_DateTimeFormat'))}
      chartWidth={chartWidth}
      translator={I18n.t}
    />
  );
}
