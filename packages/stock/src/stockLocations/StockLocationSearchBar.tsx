import {
  type RecordSearchBarProps,
  StoreSearchBar,
  type TextKey,
  useDispatch,
  useSelector,
} from '@yav/core';
import { useEffect, useMemo } from 'react';
import type { StockLocationRecord } from './StockLocationRecord';
import { filterSecondStockLocations, searchStockLocations } from './stockLocationSlice';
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

function useLocationList(isSecond: boolean) {
  const locations = useSelector((state) => state.stockLocation);
  return isSecond
    ? {
        objectList: locations.stockLocationListMultiFilter,
        loadingList: locations.loadingStockLocationMultiFilter,
        moreLoading: locations.moreLoadingStockLocationMultiFilter,
        isListEnd: locations.isListEndStockLocationMultiFilter,
      }
    : {
        objectList: locations.stockLocationList,
        loadingList: locations.loadingStockLocation,
        moreLoading: locations.moreLoadingStockLocation,
        isListEnd: locations.isListEndStockLocation,
      };
}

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
  const list = useLocationList(secondFilter);
  const companyId = useSelector(({ user }) => user.user.activeCompany?.id);
  const ownLocation = useOwnLocation();
  const locationId = (defaultStockLocation ?? ownLocation)?.id;
  const offered = useMemo(
    () => ({ companyId, defaultStockLocation: locationId == null ? null : { id: locationId } }),
    [companyId, locationId],
  );

  // A field with a chosen record doesn't search, yet a tap on it offers the other locations.
  const search = secondFilter ? filterSecondStockLocations : searchStockLocations;
  const hasLocation = defaultValue != null;
  useEffect(() => {
    if (hasLocation) dispatch(search({ ...offered, page: 0 }));
  }, [dispatch, search, offered, hasLocation]);

  return (
    <StoreSearchBar<StockLocationRecord>
      {...props}
      {...list}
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
