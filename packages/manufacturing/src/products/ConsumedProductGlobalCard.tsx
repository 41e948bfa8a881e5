/*
 * Puts buttons around the consumed product card and collects the taps on plus before they are
 * written. The count goes back into the card as its badge of unbooked pieces, and `onMorePress`
 * receives it when the write is due. A press on the card goes through `openAfterTaps` of the same
 * hook, not straight to `onPress`.
 */
import { TapCounter, type TapTarget, useTaps, useTranslator } from '@yav/core';
import { ActionCard, useThemeColor } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { ConsumedProductCard, type ConsumedProductCardProps } from './ConsumedProductCard';

/**
 * One counter for all cards, kept outside the component so that it outlives a single mounted row.
 */
const taps = new TapCounter();

type ConsumedProductGlobalCardProps = Omit<ConsumedProductCardProps, 'increment' | 'style'> & {
  stockMoveLineVersion?: number;
  /** Gets the number of pieces tapped. */
  onMorePress: TapTarget['write'];
  /**
   * Hides the plus button altogether.
   */
  disableMore: boolean;
  onLocationPress: () => void;
  onSubOfPress: () => void;
  /** An order below makes the product. */
  isSubOF?: boolean;
};

/** A product that an order takes, with the button that counts one more piece. */
export function ConsumedProductGlobalCard({
  onMorePress,
  disableMore,
  onLocationPress,
  onSubOfPress,
  isSubOF = false,
  onPress,
  stockMoveLineVersion,
  ...card
}: ConsumedProductGlobalCardProps) {
  const { t } = useTranslator();
  const { primaryColor } = useThemeColor();
  // Taps are counted by stock move line, so two lines of the same product don't mix their counts.
  const { count, tap, openAfterTaps } = useTaps(taps, card.stockMoveLineId, {
    version: stockMoveLineVersion,
    write: onMorePress,
  });
  return (
    <ActionCard
      forceActionsDisplay
      translator={t}
      actionList={[
        {
          iconName: 'geo-alt-fill',
          helper: t('Manufacturing_SeeAvailability'),
          onPress: onLocationPress,
          large: !isSubOF,
        },
        {
          iconName: 'diagram-3-fill',
          helper: t('Manufacturing_SeeSubMO'),
          onPress: onSubOfPress,
          hidden: !isSubOF,
        },
        {
          iconName: 'plus-lg',
          iconColor: primaryColor.background,
          helper: t('Manufacturing_IncrementQuantity'),
          // Only counts. Three quick taps reach `onMorePress` as one 3, not as three writes.
          onPress: () => tap(1),
          hidden: disableMore,
          large: true,
          isWide: true,
        },
      ]}
    >
      <ConsumedProductCard
        {...card}
        style={styles.card}
        increment={{ addedQty: count, incrementVisible: count > 0 }}
        onPress={() => openAfterTaps(onPress)}
      />
    </ActionCard>
  );
}

// The buttons beside it take the room of its margins.
const styles = StyleSheet.create({ card: { marginLeft: 6, marginRight: 4 } });
