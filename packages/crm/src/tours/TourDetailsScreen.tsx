/*
 * Shows one tour with its visits. The route's id picks the tour from the store, and `RecordScreen`
 * hands that record to the header, the visit list and the validate button. The list is described
 * by a constant table whose chips narrow it by `isValidated`, and each row passes the tour's id on
 * to its card for the actions there.
 */
import {
  type FilterFieldProps,
  type ListFilter,
  type RecordCardProps,
  RecordList,
  type RecordListTable,
  RecordScreen,
  type ScreenProps,
  useNoOpening,
  useStoredRecord,
  useTranslator,
} from '@yav/core';
import { ChipSelect, useThemeColor } from '@yav/ui';
import { memo } from 'react';
import { TourDetailsHeader } from './TourDetailsHeader';
import { TourLineActionCard } from './TourLineActionCard';
import { TourLineType } from './TourLineType';
import type { TourLineRecord, TourRecord } from './TourRecord';
import { TourValidateButton } from './TourValidateButton';
import { tourLineReducer, tourReducer } from './tourSlice';

type Chips = { key: unknown }[];

/**
 * A component rather than a fixed list of chips, because the colours and titles come from hooks.
 */
const StatusChips = ({ onChange }: FilterFieldProps<Chips>) => (
  <ChipSelect
    mode="switch"
    selectionItems={TourLineType.getStatusList(useThemeColor(), useTranslator())}
    onChangeValue={onChange}
  />
);

const statusFilter: ListFilter<Chips> = {
  argument: 'isValidated',
  spot: 'chips',
  start: [],
  Field: StatusChips,
  // Only the first chip counts. The planned chip gives `false`, which is a real condition; no chip
  // gives `undefined`.
  getArguments: ([chip]) => ({ isValidated: chip?.key }),
};

/**
 * Memoized, so a row is drawn again only when one of its props changes identity, not whenever the
 * list is.
 */
const TourLineRow = memo(
  ({ record: line, owner: tour }: RecordCardProps<TourLineRecord, TourRecord>) => (
    <TourLineActionCard
      id={line.id}
      version={line.version}
      tourId={tour.id}
      partner={line.partner}
      address={line.address?.fullName}
      isValidated={line.isValidated}
      eventId={line.event?.id}
    />
  ),
);

/**
 * Kept outside the component so that its identity, and that of its filters, survives each render.
 */
const TOUR_LINES: RecordListTable<TourLineRecord, TourRecord> = {
  place: tourLineReducer.places.tourLineList,
  Card: TourLineRow,
  useOpening: useNoOpening,
  filters: [statusFilter],
};

export function TourDetailsScreen({ route }: ScreenProps<'TourDetailsScreen'>) {
  const source = useStoredRecord<TourRecord>(tourReducer.places.tour, route.params.tourId);
  return (
    <RecordScreen
      source={source}
      fixedItems={(tour) => <TourValidateButton key={tour.id} tour={tour} />}
      hasOwnScroll
    >
      {(tour) => (
        <RecordList
          table={TOUR_LINES}
          owner={tour}
          occasion={tour}
          header={<TourDetailsHeader tour={tour} />}
        />
      )}
    </RecordScreen>
  );
}
