import { useNavigation, useQuantityFormat, useSelector, useTranslator } from '@yav/core';
import { IndicatorChart } from '@yav/ui';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { StockIndicator } from './StockIndicator';
import type { StockIndicatorEntry } from './StockIndicatorEntry';
import { type StockPlace, useHeldIndicators } from './useProductIndicators';

const { RealQty, FutureQty, AllocatedQty, SaleOrderQty, PurchaseOrderQty, AvailableStock } =
  StockIndicator.type;

const FIGURES = [
  { type: RealQty, titleKey: 'Stock_RealQty', field: 'realQty' },
  { type: FutureQty, titleKey: 'Stock_FutureQty', field: 'futureQty' },
  { type: AllocatedQty, titleKey: 'Stock_AllocatedQty', field: 'allocatedQty' },
  { type: SaleOrderQty, titleKey: 'Stock_SaleOrderQty', field: 'saleOrderQty' },
  { type: PurchaseOrderQty, titleKey: 'Stock_PurchaseOrderQty', field: 'purchaseOrderQty' },
  { type: AvailableStock, titleKey: 'Stock_AvailableStock', field: 'availableStock' },
] as const;

const isShown = ({ value, condition }: StockIndicatorEntry) =>
  value != null && (condition === undefined || condition === true);

function IndicatorTile({ titleKey, value, onPress }: StockIndicatorEntry) {
  const { t } = useTranslator();
  const formatQuantity = useQuantityFormat();
  const { width } = useWindowDimensions();
  const isEmpty = Number(value) === 0;

  return (
    <TouchableOpacity
      // Not a button: the chart is one, and buttons can't be nested.
      accessibilityRole="link"
      activeOpacity={0.9}
      disabled={isEmpty}
      onPress={onPress}
      style={[styles.tile, isEmpty && styles.empty]}
    >
      <View pointerEvents="none">
        <IndicatorChart
          datasets={[{ title: t(titleKey), value: formatQuantity(value) }]}
          widthGraph={width * 0.4}
          translator={t}
        />
      </View>
    </TouchableOpacity>
  );
}

type ProductCardStockIndicatorListProps = StockPlace & {
  /** Follow the figures of the stock module. */
  addtionalIndicators?: StockIndicatorEntry[];
};

/** The stock of a product in figures; each opens the records behind it. */
export function ProductCardStockIndicatorList({
  addtionalIndicators = [],
  ...place
}: ProductCardStockIndicatorListProps) {
  const { navigate } = useNavigation();
  const indicators = useHeldIndicators(place);
  const isStockReserved = useSelector(
    ({ appConfig }) => appConfig.supplychain?.manageStockReservation,
  );
  if (!indicators) return null;

  const figures = FIGURES.map(({ type, titleKey, field }) => ({
    titleKey,
    value: indicators[field],
    condition: type === AllocatedQty ? isStockReserved : undefined,
    onPress: () => navigate('ProductStockIndicatorDetails', { type, ...place }),
  }));
  return (
    <View style={styles.tiles}>
      {[...figures, ...addtionalIndicators].filter(isShown).map((entry) => (
        <IndicatorTile key={entry.titleKey} {...entry} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
  tile: { width: '50%', alignItems: 'center' },
  // There are no records behind it to open.
  empty: { opacity: 0.6 },
});
