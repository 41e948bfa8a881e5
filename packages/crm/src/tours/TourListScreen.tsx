/*
 * Describes the tour list for the shared list screen: the rows come from the tourList place of the
 * tour slice, and an opened card leads to TourDetailsScreen with the tour's id.
 */
import {
  dayFilter,
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  toggleFilter,
} from '@yav/core';
import { memo } from 'react';
import { TourCard } from './TourCard';
import type { TourRecord } from './TourRecord';
import { tourReducer } from './tourSlice';

const TOURS: RecordListTable<TourRecord> = {
  place: tourReducer.places.tourList,
  Card: memo(({ record: tour, onOpen }: RecordCardProps<TourRecord>) => (
    <TourCard tour={tour} onPress={() => onOpen(tour)} />
  )),
  screen: 'TourDetailsScreen',
  param: 'tourId',
  keepsRows: true,
  filters: [
    [
      toggleFilter('isSalesperson', {
        spot: 'fixed',
        // The user's id always goes along, but searchTour uses it only while isSalesperson is
        // true.
        getArguments: (isSalesperson, userId) => ({ isSalesperson, userId }),
      }),
      dayFilter('date'),
    ],
  ],
};

export const TourListScreen = () => <RecordListScreen table={TOURS} />;
