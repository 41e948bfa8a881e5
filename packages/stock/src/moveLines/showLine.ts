import {
  getTypes,
  type Navigation,
  type ScreenName,
  type ServerRecord,
  uncheckedScreen,
} from '@yav/core';
import { isTracked } from '../utils/isTrackingNumberMissing';

/** A record and the name of the route parameter that carries it. */
type NamedRecord = { name: string; data?: ServerRecord | null };

export type ShowLineOptions = {
  /** The stock move or inventory. */
  item: NamedRecord;
  itemLine: NamedRecord;
  lineDetailsScreen: ScreenName;
  selectTrackingScreen: ScreenName;
  selectProductScreen: ScreenName;
  /** The status of the item at which its lines open without a check; Realized when absent. */
  detailStatus?: number;
  skipTrackingNumberVerification?: boolean;
  skipVerification?: boolean;
  navigation: Pick<Navigation, 'navigate'>;
};

/** Opens a line, or first the check that the user has the right product or tracking number. */
export function showLine({
  item,
  itemLine,
  lineDetailsScreen,
  selectTrackingScreen,
  selectProductScreen,
  detailStatus = getTypes().StockMove?.statusSelect.Realized,
  skipTrackingNumberVerification = false,
  skipVerification = false,
  navigation,
}: ShowLineOptions) {
  if (itemLine.data == null) return;

  const line: ServerRecord = { ...itemLine.data };
  const { product, trackingNumber } = line;
  const params = { [itemLine.name]: line, [item.name]: item.data };
  const isChecked =
    item.data?.statusSelect === detailStatus ||
    skipVerification ||
    (!skipTrackingNumberVerification && isTracked(product) && trackingNumber == null);

  if (isChecked) {
    navigation.navigate(uncheckedScreen(lineDetailsScreen), {
      ...params,
      [`${itemLine.name}Id`]: line.id,
      productId: product?.id,
    });
  } else if (!isTracked(product) || trackingNumber == null) {
    navigation.navigate(uncheckedScreen(selectProductScreen), params);
  } else {
    navigation.navigate(uncheckedScreen(selectTrackingScreen), { ...params, product });
  }
}
