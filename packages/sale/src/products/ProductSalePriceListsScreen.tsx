import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  useNoOpening,
} from '@yav/core';
import { memo } from 'react';
import { PriceListCard } from './PriceListCard';
import { ProductHeader } from './ProductHeader';
import { activityFilter, periodFilter } from './priceListFilters';
import { type PriceListLineRecord, priceListLineReducer } from './priceListLineSlice';
import type { SaleProductRecord } from './SaleProductRecord';
import { useCompanyProduct } from './useCompanyProduct';

const PriceListRow = memo(
  ({
    record: { priceList, ...line },
    owner: product,
  }: RecordCardProps<PriceListLineRecord, SaleProductRecord | undefined>) => (
    <PriceListCard
      isActive={priceList?.isActive}
      title={priceList?.title}
      typeSelect={priceList?.typeSelect}
      nonNegotiable={priceList?.nonNegotiable}
      startDate={priceList?.applicationBeginDate}
      endDate={priceList?.applicationEndDate}
      minQty={line.minQty}
      amount={line.amount}
      amountTypeSelect={line.amountTypeSelect}
      lineTypeSelect={line.typeSelect}
      currency={product?.saleCurrency?.symbol}
    />
  ),
);

const PRICE_LISTS: RecordListTable<PriceListLineRecord> = {
  place: priceListLineReducer.places.priceListLineList,
  Card: PriceListRow,
  placeholder: 'Base_Search',
  displayRecord: ({ priceList }) => priceList?.title ?? '',
  keepsFound: true,
  useOpening: useNoOpening,
  filters: [periodFilter, activityFilter],
  // The first period begins today: lists in force since longer show with an earlier one.
  empty: 'Sale_NoPriceListInPeriod',
};

/** How the price of the open product changes, from which quantity, and when. */
export const ProductSalePriceListsScreen = () => (
  <RecordListScreen
    table={PRICE_LISTS}
    owner={useCompanyProduct() ?? undefined}
    header={<ProductHeader />}
  />
);
