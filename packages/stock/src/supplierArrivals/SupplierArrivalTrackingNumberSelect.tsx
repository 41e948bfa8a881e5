/*
 * Lets the user choose the tracking number for an arriving product, or go and create one. The
 * search bar offers the numbers of `product`, and a pick travels through `handlePick` to the
 * handler of the caller, which decides what is done with it. The detail screen writes it to the
 * line, while the selection screen passes in the handler it gets from `createLineScreens`. The
 * link above the bar leads to the creation screen instead and doesn't call the handler.
 */
import { useNavigation, usePermitted, usePressedValue, useTranslator } from '@yav/core';
import { Icon, Text, useThemeColor } from '@yav/ui';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { MODEL } from '../models/MODEL';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { TrackingNumberSearchBar } from '../trackingNumbers/TrackingNumberSearchBar';
import { supplierArrivalKind } from './supplierArrivalKind';

type SupplierArrivalTrackingNumberSelectProps = {
  /**
   * Narrows the search bar to its own numbers, and goes along to the creation screen.
   */
  product: StockProductRecord;
  /**
   * Isn't used for the search: the line and the arrival are only passed on to the creation screen.
   */
  supplierArrivalLine: StockMoveLineRecord;
  supplierArrival: StockMoveRecord;
  /** Gets null when the choice is cleared. */
  handleTrackingNumberSelection: (trackingNumber: TrackingNumberRecord | null) => unknown;
};

/** Offers the tracking numbers of a product that arrives, and the way to a new one. */
export function SupplierArrivalTrackingNumberSelect({
  product,
  supplierArrivalLine,
  supplierArrival,
  handleTrackingNumberSelection,
}: SupplierArrivalTrackingNumberSelectProps) {
  const { t } = useTranslator();
  const navigation = useNavigation();
  const { primaryColor } = useThemeColor();
  // The link needs two rights: creating tracking numbers, and writing move lines, as a new number
  // is meant for this line. A user who may create numbers but has read-only lines doesn't see it.
  const { canCreate } = usePermitted({ modelName: MODEL.TrackingNumber });
  const { readonly } = usePermitted({ modelName: MODEL.StockMoveLine });

  // A pick may be written at once.
  const { press: handlePick } = usePressedValue<TrackingNumberRecord | null>(
    null,
    (picked) => () => handleTrackingNumberSelection(picked),
  );

  // Only the link depends on the rights; the search bar is rendered in either case.
  return (
    <>
      {canCreate && !readonly && (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.9}
          onPress={() =>
            navigation.navigate('SupplierArrivalAddTrackingScreen', {
              supplierArrivalLine,
              supplierArrival,
              product,
            })
          }
          style={styles.link}
        >
          <Text fontSize={14}>{t('Stock_AddTrackingNumber')}</Text>
          <Icon name="plus-lg" size={24} color={primaryColor.background} />
        </TouchableOpacity>
      )}
      <TrackingNumberSearchBar
        product={product}
        scanKey={supplierArrivalKind.trackingNumberScanKey}
        isFocus
        changeScreenAfter
        onChange={handlePick}
      />
    </>
  );
}

const styles = StyleSheet.create({
  link: {
    minHeight: 44,
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: '5%',
  },
});
