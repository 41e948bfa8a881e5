import { useQuantityFormat, useTranslator } from '@yav/core';
import { Label, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { SaleProductRecord } from './SaleProductRecord';

/** The packs in which a product is sold. */
export function DropdownMultipleQuantities({ product }: { product: SaleProductRecord }) {
  const { t } = useTranslator();
  const formatQuantity = useQuantityFormat();
  return (
    <>
      <Label
        type="error"
        iconName="lock-fill"
        visible={product.allowToForceSaleQty === false}
        message={t('Sale_QuantitiesAreRestricted')}
      />
      {product.saleProductMultipleQtyList?.map(({ id, name, multipleQty }) => (
        <View key={id} style={styles.row}>
          <Text style={styles.name}>{name}</Text>
          <Text writingType="important">{formatQuantity(multipleQty)}</Text>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, marginVertical: 2 },
  name: { flexShrink: 1 },
});
