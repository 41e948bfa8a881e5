/*
 * Shows a product's length, width, height, net mass and gross mass as small cards under a packing
 * title. The three dimensions share one unit and the two masses another.
 */
import { useTranslator } from '@yav/core';
import { Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { SmallPropertyCard } from '../cards/SmallPropertyCard';
import type { StockProductRecord } from './StockProductRecord';

export function ProductPackingInformations({ product }: { product: StockProductRecord }) {
  const { t } = useTranslator();
  // The fallback is for a product without a unit of its own: a length of 2 with no `lengthUnit` is
  // labelled with the translated metres.
  const lengthUnit = product.lengthUnit?.name ?? t('Stock_Meters');
  const massUnit = product.massUnit?.name ?? t('Stock_Kilograms');
  // `as const` keeps the titles as literal types, so that `t` gets known keys and not just any
  // string. They also serve as React keys and must stay distinct.
  const measures = [
    { title: 'Stock_Length', value: product.length, unit: lengthUnit },
    { title: 'Stock_Width', value: product.width, unit: lengthUnit },
    { title: 'Stock_Height', value: product.height, unit: lengthUnit },
    { title: 'Stock_NetMass', value: product.netMass, unit: massUnit },
    { title: 'Stock_GrossMass', value: product.grossMass, unit: massUnit },
  ] as const;

  return (
    <View style={styles.container}>
      <Text>{t('Stock_Packing')}</Text>
      <View style={styles.measures}>
        {measures.map(({ title, ...measure }) => (
          <SmallPropertyCard
            key={title}
            title={t(title)}
            {...measure}
            interactive
            style={styles.measure}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center', marginTop: 16, gap: 4 },
  measures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  measure: { flexGrow: 1, minWidth: '28%' },
});
