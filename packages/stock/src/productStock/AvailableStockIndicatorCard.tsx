import { StatusCard, useSelector, useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { useAvailableStock } from '../products/useAvailableStock';
import type { StockLocationLineRecord } from '../stockLocations/StockLocationRecord';
import { useQuantityTexts } from './useQuantityTexts';

type AvailableStockIndicatorCardProps = Partial<StockLocationLineRecord> & {
  /** The user's own if absent. */
  companyId?: number | null;
};

/** What lies of a product at one location, and whether it is free to use. */
export function AvailableStockIndicatorCard({
  product,
  companyId,
  stockLocation,
  unit,
  currentQty,
  futureQty,
  reservedQty,
}: AvailableStockIndicatorCardProps) {
  const { t } = useTranslator();
  const { secondaryColor, successColor, errorColor } = useThemeColor();
  const activeCompanyId = useSelector(({ user }) => user.user.activeCompany?.id);
  const isStockReserved = useSelector(
    ({ appConfig }) => appConfig.supplychain?.manageStockReservation === true,
  );
  const getQuantityTexts = useQuantityTexts(unit?.name);
  const availableStock = useAvailableStock({
    productId: product?.id,
    productVersion: product?.$version,
    companyId: companyId ?? activeCompanyId,
    stockLocationId: stockLocation?.id,
  });

  const getAvailability = () => {
    if (availableStock === null) return { title: t('Stock_Calculing'), color: secondaryColor };
    return availableStock > 0
      ? { title: `${availableStock} ${unit?.name ?? ''}`, color: successColor }
      : { color: errorColor };
  };
  const availability = getAvailability();
  return (
    <StatusCard
      touchable={false}
      showArrow={false}
      status={availability}
      badges={[availability]}
      lowerTexts={{
        items: [
          { iconName: 'house', displayText: stockLocation?.name, style: styles.location },
          ...getQuantityTexts(
            ['Stock_RealQty', currentQty],
            ['Stock_FutureQty', futureQty],
            ['Stock_AllocatedQty', reservedQty, { iconName: 'user-tag', hideIf: !isStockReserved }],
          ),
        ],
      }}
    />
  );
}

const styles = StyleSheet.create({ location: { fontWeight: 'bold' } });
