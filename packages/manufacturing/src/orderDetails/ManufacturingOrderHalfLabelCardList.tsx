/*
 * Puts two cards side by side, one leading to the consumed products and one to the produced
 * products. It knows neither the order nor the routes: a tap just calls the handler passed in, so
 * the parent decides where each card goes.
 */
import { useTranslator } from '@yav/core';
import { HalfLabelCard } from '@yav/ui';
import { StyleSheet, View } from 'react-native';

type ManufacturingOrderHalfLabelCardListProps = {
  onPressConsumedProduct: () => void;
  onPressProducedProduct: () => void;
};

/** The ways to what an order takes and makes. */
export function ManufacturingOrderHalfLabelCardList({
  onPressConsumedProduct,
  onPressProducedProduct,
}: ManufacturingOrderHalfLabelCardListProps) {
  const { t } = useTranslator();
  return (
    <View style={styles.row}>
      <HalfLabelCard
        iconName="dolly"
        title={t('Manufacturing_ConsumedProduct')}
        onPress={onPressConsumedProduct}
      />
      <HalfLabelCard
        iconName="gear-fill"
        title={t('Manufacturing_ProducedProduct')}
        onPress={onPressProducedProduct}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
