import { Screen } from '@yav/ui';
import { DashboardView, type DashboardViewProps } from './DashboardView';

type DashboardScreenProps = Pick<
  DashboardViewProps,
  'dashboardId' | 'hideCardBackground' | 'chartWidth'
>;

export function DashboardScreen({
  dashboardId,
  hideCardBackground,
  chartWidth,
}: DashboardScreenProps) {
  return (
    <Screen removeSpaceOnTop>
      <DashboardView
        dashboardId={dashboardId}
        hideCardBackground={hideCardBackground}
        chartWidth={chartWidth}
        isHeaderAction
        displayLastUpdate
      />
    </Screen>
  );
}
