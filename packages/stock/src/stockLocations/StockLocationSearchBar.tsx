import { type RecordSearchBarProps, StoreSearchBar, type TextKey, useSelector } from '@yav/core';
import { useMemo } from 'react';
import type { StockLocationRecord } from './StockLocationRecord';
import { stockLocationReducer } from './stockLocationSlice';
import { useOwnLocation } from './useOwnLocation';

type StockLocationSearchBarProps = Omit<
  RecordSearchBarProps<StockLocationRecord>,
  'title' | 'readonly'
> & {
  titleKey?: TextKey;
  /** Offers this location and its direct children only; the user's own location when absent. */
  defaultStockLocation?: { id: number } | null;
  /** For the second location picker of a screen: its list is a list of its own. */
  secondFilter?: boolean;
  readOnly?: boolean;
};

const displayLocation = ({ name }: StockLocationRecord) => name ?? '';

const { stockLocationList, stockLocationListMultiFilter } = stockLocationReducer.places;

export function StockLocationSearchBar({
  placeholderKey = 'Stock_StockLocation',
  titleKey = 'Stock_StockLocation',
  showTitle = false,
  defaultStockLocation,
  secondFilter = false,
  readOnly,
  ...props
}: StockLocationSearchBarProps) {
  const companyId = useSelector(({ user }) => user.user.activeCompany?.id);
  const ownLocation = useOwnLocation();
  const locationId = (defaultStockLocation ?? ownLocation)?.id;
  const offered = useMemo(
    () => ({ companyId, defaultStockLocation: locationId == null ? null : { id: locationId } }),
    [companyId, locationId],
  );

  return (
    <StoreSearchBar<StockLocationRecord>
      {...props}
      title={titleKey}
      showTitle={showTitle}
      placeholderKey={placeholderKey}
      readonly={readOnly}
      displayValue={displayLocation}
      place={secondFilter ? stockLocationListMultiFilter : stockLocationList}
      sliceFunctionData={offered}
      readsAhead
    />
  );
}
