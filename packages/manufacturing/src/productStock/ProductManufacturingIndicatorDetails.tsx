/*
 * Lists the stock move lines behind one figure, with a card and its buttons for each. The route's
 * `type` becomes `indicatorType`, from which the search builds its criteria.
 */
import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  type ScreenProps,
  useNoOpening,
} from '@yav/core';
import { memo } from 'react';
import { ManufacturingQtyIndicatorActionCard } from './ManufacturingQtyIndicatorActionCard';
import { type ManufacturingQtyRecord, productIndicatorsReducer } from './productIndicatorSlice';

/**
 * Built once, outside the component: a new `memo` at each render would be a new component type,
 * and React would mount the rows again.
 */
const MOVE_LINES: RecordListTable<ManufacturingQtyRecord> = {
  place: productIndicatorsReducer.places.manufacturingQtyList,
  Card: memo(({ record }: RecordCardProps<ManufacturingQtyRecord>) => (
    <ManufacturingQtyIndicatorActionCard {...record} />
  )),
  useOpening: useNoOpening,
};

/** What makes up a figure that manufacturing adds to the stock of a product. */
export const ProductManufacturingIndicatorDetails = ({
  route: {
    params: { type, productId },
  },
}: ScreenProps<'ProductManufacturingIndicatorDetails'>) => (
  <RecordListScreen table={MOVE_LINES} search={{ indicatorType: type, productId }} />
);
