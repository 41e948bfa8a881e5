import { useTranslator } from '@yav/core';
import { ActionCard, useThemeColor } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { ConsumedProductCard, type ConsumedProductCardProps } from './ConsumedProductCard';
import { useTapCount } from './useTapCount';

type ConsumedProductGlobalCardProps = Omit<ConsumedProductCardProps, 'increment' | 'style'> & {
  /** Gets the number of pieces tapped; may give the promise of its write. */
  onMorePress: (count: number) => unknown;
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
  ...card
}: ConsumedProductGlobalCardProps) {
  const { t } = useTranslator();
  const { primaryColor } = useThemeColor();
  const { count, tap, sendTaps } = useTapCount(onMorePress);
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
          onPress: tap,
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
        onPress={async () => {
          // The quantity that opens is to hold them.
          await sendTaps();
          onPress?.();
        }}
      />
    </ActionCard>
  );
}

// The buttons beside it take the room of its margins.
const styles = StyleSheet.create({ card: { marginLeft: 6, marginRight: 4 } });
