import {
  getOwnerId,
  type RecordSearchBarProps,
  StoreSearchBar,
  type TextKey,
  useDispatch,
  useReturnEffect,
  useSelector,
  useStoredList,
} from '@yav/core';
import { useCallback, useEffect, useMemo } from 'react';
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
  defaultValue,
  ...props
}: StockLocationSearchBarProps) {
  const dispatch = useDispatch();
  const companyId = useSelector(({ user }) => user.user.activeCompany?.id);
  const ownLocation = useOwnLocation();
  const locationId = (defaultStockLocation ?? ownLocation)?.id;
  const offered = useMemo(
    () => ({ companyId, defaultStockLocation: locationId == null ? null : { id: locationId } }),
    [companyId, locationId],
  );

  const place = secondFilter ? stockLocationListMultiFilter : stockLocationList;
  const { search } = place;
  const { rows, isLoading, isLoadingMore, isListEnd, isForeign } = useStoredList(
    place,
    place.owner && getOwnerId(offered, place.owner),
  );

  const searchAll = useCallback(
    () => dispatch(search({ ...offered, page: 0 })),
    [dispatch, search, offered],
  );
  // A field with a chosen record doesn't search, yet a tap on it offers the other locations.
  const hasLocation = defaultValue != null;
  useEffect(() => {
    if (hasLocation) searchAll();
  }, [hasLocation, searchAll]);
  // The screen that the user comes back from may have offered others.
  useReturnEffect(() => {
    if (isForeign) searchAll();
  });

  return (
    <StoreSearchBar<StockLocationRecord>
      {...props}
      objectList={rows}
      loadingList={isLoading}
      moreLoading={isLoadingMore}
      isListEnd={isListEnd}
      title={titleKey}
      defaultValue={defaultValue}
      showTitle={showTitle}
      placeholderKey={placeholderKey}
      readonly={readOnly}
      displayValue={displayLocation}
      sliceFunction={search}
      sliceFunctionData={offered}
    />
  );
}
