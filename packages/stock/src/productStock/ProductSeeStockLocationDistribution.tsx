/*
 * Draws a link to the list of available stock for a product, and draws nothing when the figures
 * give no reason to. It requests nothing itself: it reads the figures already in the store for the
 * same product, company and location, so another component must have fetched them.
 */
import { useNavigation, useTranslator } from '@yav/core';
import { Icon, Text, useThemeColor } from '@yav/ui';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { ProductStockIndicators } from './ProductStockIndicators';
import { StockIndicator } from './StockIndicator';
import { type StockPlace, useHeldIndicators } from './useProductIndicators';

/**
 * Truncation drops the decimals: '0.50' gives 0 and counts as none, '12.50' gives 12. A missing
 * quantity becomes NaN, which never equals 0, so unknown isn't taken for none.
 */
const hasNoWholeUnit = (quantity: unknown) => Math.trunc(Number(quantity ?? Number.NaN)) === 0;

/**
 * The real quantity must be known, while an unknown future quantity doesn't hide the link.
 */
const isDistributed = ({ realQty, futureQty }: Partial<ProductStockIndicators> = {}) =>
  realQty != null && !hasNoWholeUnit(realQty) && !hasNoWholeUnit(futureQty);

type ProductSeeStockLocationDistributionProps = StockPlace & { forceShow?: boolean };

/** Leads to the stock of a product at each location, if there is some. */
export function ProductSeeStockLocationDistribution({
  forceShow = false,
  ...place
}: ProductSeeStockLocationDistributionProps) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const { primaryColor } = useThemeColor();
  const indicators = useHeldIndicators(place);
  if (!forceShow && !isDistributed(indicators)) return null;

  // The location is left out of the route, because the list spans locations.
  const { productId, companyId } = place;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      onPress={() =>
        navigate('ProductStockIndicatorDetails', {
          type: StockIndicator.type.AvailableStock,
          productId,
          companyId,
        })
      }
      style={styles.row}
    >
      <Text>{t('Stock_SeeDistributionStockLocation')}</Text>
      <Icon name="chevron-right" size={18} color={primaryColor.background} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    marginHorizontal: '5%',
  },
});
