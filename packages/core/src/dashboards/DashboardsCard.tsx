import { Card, lazyComponent } from '@yav/ui';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { FailedRead } from '../screens/FailedReadScreen';
import { useSelector } from '../store/useSelector';

// With its charts and forms: many users have none.
const DashboardView = lazyComponent(
  async () => (await import('./DashboardView')).DashboardView,
  null,
  FailedRead,
);

export function DashboardsCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const { width } = useWindowDimensions();
  const dashboardIds = useSelector<number[] | undefined>(
    (state) => state.appConfig.mobileSettings?.dashboardIdList,
  );
  if (!Array.isArray(dashboardIds) || dashboardIds.length === 0) return null;

  return (
    <Card style={[styles.container, style]}>
      {dashboardIds.map((id) => (
        <DashboardView key={id} dashboardId={id} hideCardBackground chartWidth={width * 0.85} />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  container: {
    width: '90%',
    alignSelf: 'center',
    paddingVertical: 0,
    paddingLeft: 0,
    paddingRight: 0,
    zIndex: 1,
  },
});
