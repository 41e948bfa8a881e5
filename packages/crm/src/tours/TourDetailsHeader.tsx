/*
 * Shows the summary of an open tour above its visits: name, salesperson, number of visits and
 * date, with the directions button beside it. The number is read from the stored list under the
 * tour's id.
 */
import { DateDisplay, RecordSummary, useStoredList, useTranslator } from '@yav/core';
import { StyleSheet, View } from 'react-native';
import { TourItineraryButton } from './TourItineraryButton';
import type { TourRecord } from './TourRecord';
import { tourLineReducer } from './tourSlice';

export function TourDetailsHeader({ tour }: { tour: TourRecord }) {
  const { t } = useTranslator();
  // Of the visits in the list below, which has a filter.
  const { total = 0 } = useStoredList(tourLineReducer.places.tourLineList, tour.id);
  // The count reads 0 until the store has a total. The key gives each tour a button of its own, so
  // that no state of the former one is carried over.
  return (
    <View style={styles.header}>
      <View style={styles.summary}>
        <RecordSummary
          title={tour.name}
          texts={[
            { iconName: 'person-fill', title: tour.salespersonUser?.fullName },
            t('Crm_ScheduledVisits', { totalTourLine: total }),
          ]}
        >
          <DateDisplay date={tour.date} size={16} />
        </RecordSummary>
      </View>
      <TourItineraryButton key={tour.id} tour={tour} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingRight: 18 },
  summary: { flex: 1 },
});
