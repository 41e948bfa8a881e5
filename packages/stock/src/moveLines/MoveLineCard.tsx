import { type TextKey, useQuantityFormat, useTypeHelpers, useTypes } from '@yav/core';
import { type ObjectCardText, useThemeColor } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { LineCard } from './LineCard';
import { MissingQuantityBadge } from './MissingQuantityBadge';
import { useAreLineLocationsKept } from './useAreLineLocationsKept';
import { useStockLinesCheckQty } from './useStockLinesCheckQty';

type Quantity = number | string | null;

export type MoveLineCardProps = {
  productName?: string;
  askedQty?: Quantity;
  doneQty?: Quantity;
  /** Picked, received, moved. */
  doneLabel: TextKey;
  locker?: string | null;
  trackingNumberSeq?: string | null;
  availability?: number | null;
  /** Has the server check the line's quantity. */
  stockMoveLineId?: number;
  /** Where the line's goods come from or go to, if the server keeps that for each line. */
  location?: ObjectCardText;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

function useProgressColor(doneQty?: Quantity, askedQty?: Quantity) {
  const { secondaryColor, cautionColor, successColor } = useThemeColor();
  if (!Number(doneQty ?? 0)) return secondaryColor;
  return Number(doneQty) < Number(askedQty) ? cautionColor : successColor;
}

/** A line of a stock move; its frame tells how far it is done. */
export function MoveLineCard({
  askedQty,
  doneQty,
  doneLabel,
  availability,
  stockMoveLineId,
  location,
  ...card
}: MoveLineCardProps) {
  const { StockMove } = useTypes();
  const { getItemColor } = useTypeHelpers();
  const formatQuantity = useQuantityFormat();
  const areLocationsKept = useAreLineLocationsKept();
  const check = useStockLinesCheckQty(stockMoveLineId);

  return (
    <LineCard
      {...card}
      locationTexts={location && areLocationsKept ? [location] : undefined}
      frameColor={useProgressColor(doneQty, askedQty)}
      quantities={[
        ['Stock_AskedQty', formatQuantity(askedQty)],
        [doneLabel, formatQuantity(doneQty)],
      ]}
      // Below the texts: the server's words can be long, and the texts need the width.
      lowerBadges={{
        items: [
          {
            displayText: check?.availability,
            color: getItemColor(StockMove?.availableStatusSelect, availability) ?? undefined,
            showIf: availability != null && availability > 0,
          },
          { customComponent: <MissingQuantityBadge check={check} /> },
        ],
      }}
    />
  );
}
