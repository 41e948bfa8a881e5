import { DateDisplay, useRetryOnReturn, useTranslator } from '@yav/core';
import { GroupByScrollList } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { ProjectRecord } from '../projects/ProjectRecord';
import type { DatedActivity } from './Activity';
import { ActivityCard } from './ActivityCard';
import { useActivityHistory } from './useActivityHistory';

/** `day`: MM/DD/YYYY, whatever the language. */
function DayHeader({ day = '' }: { day?: string }) {
  const [month, date, year] = day.split('/').map(Number);
  return (
    <View style={styles.day}>
      <DateDisplay date={new Date(year, month - 1, date)} displayYear />
    </View>
  );
}

const DAY_HEADER = <DayHeader />;
const isOtherDay = (previous: DatedActivity, { day }: DatedActivity) => previous.day !== day;
const getDay = ({ day }: DatedActivity) => ({ day });

const renderActivity = ({ item: { user, activity, ...change } }: { item: DatedActivity }) => (
  <ActivityCard {...change} userName={user} tracks={activity?.tracks ?? []} />
);

/** What has happened in a project, the latest first. */
export function ActivityListView({ project }: { project: ProjectRecord }) {
  const { t } = useTranslator();
  const { activities, reading, isComplete, hasFailed, fetchData } = useActivityHistory(project);
  useRetryOnReturn(hasFailed, () => fetchData(0));
  return (
    <GroupByScrollList
      data={activities}
      renderItem={renderActivity}
      fetchData={fetchData}
      loadingList={reading === 'latest'}
      moreLoading={reading === 'earlier'}
      isListEnd={isComplete}
      hasFailed={hasFailed}
      separatorCondition={isOtherDay}
      fetchTopIndicator={getDay}
      customTopSeparator={DAY_HEADER}
      emptyText={t('Project_NoActivity')}
      translator={t}
    />
  );
}

const styles = StyleSheet.create({
  day: { width: '90%', alignSelf: 'center', paddingVertical: 6 },
});
