import {
  DateInput,
  type FilterFieldProps,
  getDateZonesISOString,
  ISODateTimeToDate,
  type ListFilter,
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  toggleFilter,
} from '@yav/core';
import { toDate } from '@yav/ui';
import { memo } from 'react';
import { TourCard } from './TourCard';
import type { TourRecord } from './TourRecord';
import { tourReducer } from './tourSlice';

type Day = string | null;

/** The day as the phone's calendar has it. */
const DayField = ({ value, onChange }: FilterFieldProps<Day>) => (
  <DateInput
    mode="date"
    popup
    nullable
    defaultDate={value ? toDate(value) : null}
    onDateChange={(date) => onChange(date && ISODateTimeToDate(getDateZonesISOString(date)))}
  />
);

const dayFilter: ListFilter<Day> = { argument: 'date', Field: DayField, start: null };

const TOURS: RecordListTable<TourRecord> = {
  place: tourReducer.places.tourList,
  Card: memo(({ record: tour, onOpen }: RecordCardProps<TourRecord>) => (
    <TourCard tour={tour} onPress={() => onOpen(tour)} />
  )),
  screen: 'TourDetailsScreen',
  param: 'tourId',
  filters: [
    [
      toggleFilter('isSalesperson', {
        spot: 'fixed',
        getArguments: (isSalesperson, userId) => ({ isSalesperson, userId }),
      }),
      dayFilter,
    ],
  ],
};

export const TourListScreen = () => <RecordListScreen table={TOURS} />;
