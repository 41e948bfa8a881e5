import {
  checkNullString,
  type TextKey,
  useQuantityFormat,
  useTranslator,
  useTypeHelpers,
  useTypes,
} from '@yav/core';
import { ObjectCard, type ObjectCardText, useThemeColor } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MissingQuantityBadge } from './MissingQuantityBadge';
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
  /** Between quantities and locker. */
  locationTexts?: ObjectCardText[];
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
  productName,
  askedQty,
  doneQty,
  doneLabel,
  locker,
  trackingNumberSeq,
  availability,
  stockMoveLineId,
  locationTexts = [],
  onPress,
  style,
}: MoveLineCardProps) {
  const { t } = useTranslator();
  const { StockMove } = useTypes();
  const { getItemColor } = useTypeHelpers();
  const formatQuantity = useQuantityFormat();
  const check = useStockLinesCheckQty(stockMoveLineId);
  const frameColor = useProgressColor(doneQty, askedQty).background;

  return (
    <ObjectCard
      onPress={onPress}
      iconLeftMargin={8}
      style={[styles.card, { borderColor: frameColor }, style]}
      upperTexts={{
        items: [
          { displayText: productName, isTitle: true, numberOfLines: null },
          { displayText: formatQuantity(askedQty), indicatorText: `${t('Stock_AskedQty')} :` },
          { displayText: formatQuantity(doneQty), indicatorText: `${t(doneLabel)} :` },
          ...locationTexts,
          {
            displayText: locker,
            indicatorText: `${t('Stock_Locker')} :`,
            iconName: 'geo-alt-fill',
            hideIf: checkNullString(locker),
          },
          {
            displayText: trackingNumberSeq,
            indicatorText: `${t('Stock_TrackingNumber')} :`,
            iconName: 'qr-code',
            hideIf: trackingNumberSeq == null,
          },
        ],
      }}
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

const styles = StyleSheet.create({
  card: { borderWidth: 1.5 },
});
