import {
  type Decimal,
  PeriodDisplay,
  useDateFormat,
  useQuantityFormat,
  useTranslator,
  useTypeHelpers,
  useTypes,
  useUnitPriceFormat,
} from '@yav/core';
import { Badge, ObjectCard, type ObjectCardText, TextUnit, useThemeColor } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type PriceListCardProps = {
  isActive?: boolean | null;
  title?: string | null;
  minQty?: Decimal;
  /** Of the price list. */
  typeSelect?: number | null;
  startDate?: string | null;
  endDate?: string | null;
  amount?: Decimal;
  /** Of the line: what the amount does to the price. */
  lineTypeSelect?: number | null;
  amountTypeSelect?: number | null;
  /** Its symbol. */
  currency?: string | null;
  nonNegotiable?: boolean | null;
  style?: StyleProp<ViewStyle>;
};

type Amount = Pick<
  PriceListCardProps,
  'amount' | 'lineTypeSelect' | 'amountTypeSelect' | 'currency'
>;

function useAmount({ amount, lineTypeSelect, amountTypeSelect, currency }: Amount) {
  const { typeSelect, amountTypeSelect: amountTypes } = useTypes().PriceListLine ?? {};
  const formatPrice = useUnitPriceFormat();
  const formatQuantity = useQuantityFormat();

  const isPercent = amountTypeSelect != null && amountTypeSelect === amountTypes?.InPercent;
  const signs = new Map([
    [typeSelect?.Discount, '-'],
    [typeSelect?.Increase, '+'],
  ]);
  const sign = signs.get(lineTypeSelect ?? Number.NaN) ?? '';
  return {
    value: `${sign} ${(isPercent ? formatQuantity : formatPrice)(amount)}`,
    unit: isPercent ? '%' : currency,
  };
}

type Period = Pick<PriceListCardProps, 'startDate' | 'endDate'>;

function usePeriodText({ startDate, endDate }: Period): ObjectCardText {
  const { t } = useTranslator();
  const formatDay = useDateFormat();
  if (startDate && endDate) {
    return { customComponent: <PeriodDisplay startDate={startDate} endDate={endDate} /> };
  }
  const date = startDate ?? endDate;
  return {
    indicatorText: t(startDate ? 'Base_StartDate' : 'Base_EndDate'),
    displayText: formatDay(date),
    hideIf: !date,
  };
}

/** What a price list does to the price of a product. */
export function PriceListCard({
  isActive,
  title,
  minQty,
  typeSelect,
  startDate,
  endDate,
  nonNegotiable,
  style,
  ...amount
}: PriceListCardProps) {
  const { t } = useTranslator();
  const { successColor, warningColor } = useThemeColor();
  const { PriceList } = useTypes();
  const { getItemTitle } = useTypeHelpers();
  const formatQuantity = useQuantityFormat();
  const period = usePeriodText({ startDate, endDate });
  const { value, unit } = useAmount(amount);

  return (
    <ObjectCard
      touchable={false}
      showArrow={false}
      style={[
        styles.card,
        { borderLeftColor: (isActive ? successColor : warningColor).background },
        style,
      ]}
      upperTexts={{
        items: [
          { displayText: title, isTitle: true },
          { indicatorText: t('Sale_MinimalQuantity'), displayText: formatQuantity(minQty) },
          {
            indicatorText: t('Sale_Type'),
            displayText: getItemTitle(PriceList?.typeSelect, typeSelect),
          },
          period,
        ],
      }}
      sideBadges={{
        style: styles.amount,
        items: [
          { customComponent: <TextUnit value={value} unit={unit} fontSize={18} /> },
          nonNegotiable === true && {
            customComponent: <Badge title={t('Sale_NonNegotiable')} color={warningColor} />,
          },
        ],
      }}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderLeftWidth: 7 },
  amount: { alignItems: 'flex-end' },
});
