import {
  UserScreen as CoreUserScreen,
  changeDefaultStockLocation,
  useDispatch,
  useSelector,
} from '@yav/core';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { useIsLocationManaged } from '../stockLocations/useIsLocationManaged';

/** The core's profile with the location that the user works at. */
export function UserScreen() {
  const dispatch = useDispatch();
  const defaultLocation = useSelector(({ user }) => user.user.workshopStockLocation);
  const isLocationManaged = useIsLocationManaged();
  // While the settings are on their way the location has to wait for them: the user is read once.
  const isLocationVoid =
    useSelector(({ appConfig }) => appConfig.mobileSettings != null) && !isLocationManaged;

  const changeLocation = useCallback(
    (location: StockLocationRecord | null) =>
      dispatch(changeDefaultStockLocation({ newStockLocation: location })),
    [dispatch],
  );

  useEffect(() => {
    // Each read of the user brings it back.
    if (isLocationVoid && defaultLocation != null) changeLocation(null);
  }, [isLocationVoid, defaultLocation, changeLocation]);

  return (
    <CoreUserScreen>
      {isLocationManaged && (
        <StockLocationSearchBar
          showTitle
          titleKey="User_DefaultStockLocation"
          placeholderKey="Stock_StockLocation"
          scanKey="stock-location_user-default"
          defaultValue={defaultLocation}
          onChange={changeLocation}
          isScrollViewContainer
          style={styles.picker}
        />
      )}
    </CoreUserScreen>
  );
}

const styles = StyleSheet.create({ picker: { width: '100%' } });
