/*
 * Draws one stock move line as a card: its name, move type, date, locations and tracking number,
 * with the quantity and status at the side. The same line can stand behind three figures, so the
 * indicator type decides which of its quantities is shown. Titles and colours are looked up from
 * the type definitions by the values in the record, and texts that are missing are hidden.
 */
import { DateDisplay, useQuantityFormat, useTranslator, useTypeHelpers, useTypes } from '@yav/core';
import { ObjectCard, TextUnit } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Quantity } from './ProductStockIndicators';
import { StockIndicator } from './StockIndicator';
import type { StockQtyRecord } from './StockIndicatorRecords';

/**
 * The record fields are all optional, so the card has to cope with any of them missing.
 */
type StockQtyIndicatorCardProps = Partial<StockQtyRecord> & {
  /** Tells which quantity of the line counts. */
  indicatorType?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Only these three figures are made up of move lines.
 */
const { RealQty, FutureQty, AllocatedQty } = StockIndicator.type;

/** The line of a stock move that makes up a figure of a product's stock. */
export function StockQtyIndicatorCard({
  indicatorType = AllocatedQty,
  name,
  statusSelect,
  stockMove,
  realQty,
  qty,
  reservedQty,
  unit,
  trackingNumber,
  onPress,
  style,
}: StockQtyIndicatorCardProps) {
  const { t } = useTranslator();
  const { StockMove } = useTypes();
  const { getItemColor, getItemTitle } = useTypeHelpers();
  const formatQuantity = useQuantityFormat();
  // For a line with realQty 5, qty 8 and reservedQty 2, type 0 shows 5, type 1 shows 8 and type 2,
  // the default, shows 2. Another type finds no entry and passes undefined to the formatter.
  const countedQty: Record<number, Quantity | undefined> = {
    [RealQty]: realQty,
    [FutureQty]: qty,
    [AllocatedQty]: reservedQty,
  };
  // Hides the whole row when the text is missing or empty, so no icon stands alone.
  const withIcon = (iconName: string, displayText?: string) => ({
    iconName,
    displayText,
    hideIf: !displayText,
  });

  // The date is the real one if the move has it, otherwise the estimated one. The status badge
  // tests for null rather than falsiness, so a status of 0 still shows.
  return (
    <ObjectCard
      onPress={onPress}
      style={style}
      iconLeftMargin={5}
      leftContainerFlex={2}
      upperTexts={{
        items: [
          { displayText: name, isTitle: true },
          {
            indicatorText: t('Stock_Type'),
            displayText: getItemTitle(StockMove?.typeSelect, stockMove?.typeSelect),
            numberOfLines: 2,
          },
          {
            customComponent: (
              <DateDisplay
                date={stockMove?.realDate ?? stockMove?.estimatedDate}
                size={14}
                displayYear
              />
            ),
          },
          withIcon('house-down', stockMove?.fromStockLocation?.name),
          withIcon('house-up', stockMove?.toStockLocation?.name),
          withIcon('qr-code', trackingNumber?.trackingNumberSeq),
        ],
      }}
      sideBadges={{
        items: [
          {
            customComponent: (
              <TextUnit
                fontSize={18}
                value={formatQuantity(countedQty[indicatorType])}
                unit={unit?.name}
              />
            ),
          },
          {
            displayText: getItemTitle(StockMove?.statusSelect, statusSelect),
            color: getItemColor(StockMove?.statusSelect, statusSelect) ?? undefined,
            showIf: statusSelect != null,
          },
        ],
      }}
    />
  );
}
