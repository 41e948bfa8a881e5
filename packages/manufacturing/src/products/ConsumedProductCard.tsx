/*
 * Draws a consumed line as a status card with badges below its texts. The card's colour and the
 * availability badge come from the quantities passed in, while the status of the stock move is
 * asked from the server by each card for its own line. Taps that wait to be booked get a badge of
 * their own, which takes the place of the move's status.
 */
import {
  type Decimal,
  StatusCard,
  useAnswer,
  useStateLook,
  useTranslator,
  useTypes,
} from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { useCallback } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { fetchStockMoveStatus } from './prodProductApi';
import { useLineTexts } from './useLineTexts';

export type ConsumedProductCardProps = {
  productName?: string;
  plannedQty?: Decimal;
  consumedQty?: Decimal;
  missingQty?: Decimal;
  availableQty?: Decimal;
  unitName?: string;
  trackingNumber?: string | null;
  stockMoveLineId: number;
  onPress?: () => void;
  /** Taps that aren't booked yet. */
  increment?: { addedQty: number; incrementVisible: boolean };
  style?: StyleProp<ViewStyle>;
};

/**
 * A missing quantity counts as zero. One that isn't a number gives false too, as comparisons with
 * NaN do.
 */
const isAboveZero = (quantity: Decimal | undefined) => Number(quantity ?? 0) > 0;

/** Where the move stands that takes the product out of the stock. */
function useMoveStatus(stockMoveLineId: number) {
  const { StockMove } = useTypes();
  const getLook = useStateLook();
  // Stays the same function while the line's id does, so that a render alone doesn't look like a
  // new question.
  const ask = useCallback(async () => {
    const reply = await fetchStockMoveStatus(stockMoveLineId);
    // An empty reply, or a line without a move, gives undefined here and no exception.
    return reply?.data?.data?.[0]?.stockMove?.statusSelect;
  }, [stockMoveLineId]);
  const { answer } = useAnswer(ask);
  return getLook({ selection: StockMove?.statusSelect, value: answer });
}

/**
 * Stock is checked first: with nothing available the product is unavailable, whatever is missing.
 * With 3 available and 2 missing it is partially there, with 3 and 0 it is available.
 */
function useAvailability(availableQty: Decimal | undefined, missingQty: Decimal | undefined) {
  const { t } = useTranslator();
  const { cautionColor, errorColor, successColor } = useThemeColor();
  if (!isAboveZero(availableQty)) return { displayText: t('Stock_Unavailable'), color: errorColor };
  return isAboveZero(missingQty)
    ? { displayText: t('Stock_Partially'), color: cautionColor }
    : { displayText: t('Stock_Available'), color: successColor };
}

/** A product that an order takes: how much of it was taken, and whether there is enough. */
export function ConsumedProductCard({
  productName,
  plannedQty,
  consumedQty,
  missingQty,
  availableQty,
  unitName,
  trackingNumber,
  stockMoveLineId,
  onPress,
  increment = { addedQty: 0, incrementVisible: false },
  style,
}: ConsumedProductCardProps) {
  const { errorColor, plannedColor, priorityColor, successColor } = useThemeColor();
  const texts = useLineTexts({
    productName,
    plannedQty,
    doneQty: consumedQty,
    doneTitle: 'Manufacturing_ConsumedQty',
    unitName,
    trackingNumber,
  });
  const availability = useAvailability(availableQty, missingQty);
  const moveStatus = useMoveStatus(stockMoveLineId);
  // Something must have been consumed, or a line with 0 planned and 0 consumed would count as
  // complete. With 4 planned, 4 or 5 consumed is complete and 3 is not.
  const isComplete = isAboveZero(consumedQty) && Number(plannedQty ?? 0) <= Number(consumedQty);
  // Missing pieces win over completeness, so a complete line that still reports some missing gets
  // the error colour.
  const color = isAboveZero(missingQty) ? errorColor : isComplete ? successColor : plannedColor;

  return (
    <StatusCard
      status={{ color }}
      showArrow={false}
      onPress={onPress}
      style={style}
      upperTexts={{ items: texts }}
      lowerBadges={{
        items: [
          {
            displayText: `+ ${increment.addedQty}`,
            color: priorityColor,
            showIf: increment.incrementVisible,
          },
          availability,
          {
            displayText: moveStatus.title,
            color: moveStatus.color,
            // Another row of badges would move the buttons below from under the user's finger.
            showIf: !increment.incrementVisible,
          },
        ],
      }}
    />
  );
}
