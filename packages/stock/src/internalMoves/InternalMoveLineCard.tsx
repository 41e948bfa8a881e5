/*
 * Draws a line of an internal move by giving the common MoveLineCard the names and quantities in
 * its own terms. The place of the location is taken by a row that leads from origin to
 * destination. Once the move is realized, the availability is left out.
 */
import { useTypes } from '@yav/core';
import { Icon, Text, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { MoveLineCard, type MoveLineCardProps } from '../moveLines/MoveLineCard';

type Places = { fromStockLocation?: string; toStockLocation?: string };

type InternalMoveLineCardProps = Places &
  Pick<
    MoveLineCardProps,
    'productName' | 'availability' | 'stockMoveLineId' | 'locker' | 'onPress' | 'style'
  > & {
    /** Planned if absent. */
    internalMoveStatus?: number;
    /** Its sequence. */
    trackingNumber?: string | null;
    expectedQty?: MoveLineCardProps['askedQty'];
    movedQty?: MoveLineCardProps['doneQty'];
  };

/**
 * A location without a name shows as "-", so the arrow keeps something on both sides: from "A" to
 * nothing reads A, arrow, "-".
 */
const PlacesRow = ({ fromStockLocation, toStockLocation }: Places) => (
  <View style={styles.places}>
    <Text numberOfLines={1} fontSize={14} style={styles.place}>
      {fromStockLocation ?? '-'}
    </Text>
    <View style={styles.destination}>
      <Icon name="arrow-right" size={14} color={useThemeColor().text} />
      <Text numberOfLines={1} fontSize={14} style={styles.place}>
        {toStockLocation ?? '-'}
      </Text>
    </View>
  </View>
);

export function InternalMoveLineCard({
  internalMoveStatus,
  availability,
  trackingNumber,
  expectedQty,
  movedQty,
  fromStockLocation,
  toStockLocation,
  ...card
}: InternalMoveLineCardProps) {
  const { StockMove } = useTypes();
  // The null check is needed: with no status given and the types not there yet, both sides would
  // be undefined and so equal, and a planned line would pass for a realized one.
  const isRealized =
    internalMoveStatus != null && internalMoveStatus === StockMove?.statusSelect.Realized;
  return (
    <MoveLineCard
      {...card}
      availability={isRealized ? null : availability}
      trackingNumberSeq={trackingNumber}
      askedQty={expectedQty}
      doneQty={movedQty}
      doneLabel="Stock_MovedQty"
      location={{
        customComponent: (
          <PlacesRow fromStockLocation={fromStockLocation} toStockLocation={toStockLocation} />
        ),
      }}
    />
  );
}

/**
 * The shrinking lets a long name be cut to its single line instead of pushing the row wider than
 * the card.
 */
const styles = StyleSheet.create({
  // The way goes on below where both names don't fit beside each other.
  places: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  destination: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  place: { flexShrink: 1 },
});
