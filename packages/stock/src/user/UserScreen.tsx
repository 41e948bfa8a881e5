/*
 * Extends the core's profile screen with a picker for the user's default stock location. The
 * current location comes from the store, and a choice is dispatched to the core's
 * `changeDefaultStockLocation`. The core's screen is imported under another name because this one
 * is exported as `UserScreen` too.
 */
import {
  UserScreen as CoreUserScreen,
  changeDefaultStockLocation,
  useDispatch,
  useSelector,
} from '@yav/core';
import { StyleSheet } from 'react-native';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { useIsLocationManaged } from '../stockLocations/useIsLocationManaged';

/** The core's profile with the location that the user works at. */
export function UserScreen() {
  const dispatch = useDispatch();
  // Needs a user in the store, since `user.user` is read without a check; the location itself may
  // be absent.
  const defaultLocation = useSelector(({ user }) => user.user.workshopStockLocation);
  const isLocationManaged = useIsLocationManaged();

  return (
    <CoreUserScreen>
      {isLocationManaged && (
        <StockLocationSearchBar
          showTitle
          titleKey="User_DefaultStockLocation"
          placeholderKey="Stock_StockLocation"
          scanKey="stock-location_user-default"
          defaultValue={defaultLocation}
          onChange={(location) =>
            dispatch(changeDefaultStockLocation({ newStockLocation: location }))
          }
          isScrollViewContainer
          style={styles.picker}
        />
      )}
    </CoreUserScreen>
  );
}

const styles = StyleSheet.create({ picker: { width: '100%' } });
