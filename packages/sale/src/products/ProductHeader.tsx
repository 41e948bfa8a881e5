import { RecordSummary, useUnitPriceFormat, YAVImage } from '@yav/core';
import { TextUnit } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { TaxModeBadge } from '../taxMode/TaxModeBadge';
import type { SaleProductRecord } from './SaleProductRecord';
import { useCompanyProduct } from './useCompanyProduct';

/** The open product, at the price of the chosen company; or the given one, before it is read. */
export function ProductHeader({ product: given }: { product?: SaleProductRecord }) {
  const product = useCompanyProduct(given);
  const formatPrice = useUnitPriceFormat();
  if (!product) return null;
  return (
    <View style={styles.header}>
      <YAVImage metaFile={product.picture} imageSize={styles.picture} defaultIconSize={60} />
      <View style={styles.product}>
        <View style={styles.texts}>
          <RecordSummary title={product.name} texts={[product.code]} />
        </View>
        <View style={styles.price}>
          <TextUnit value={formatPrice(product.salePrice)} unit={product.saleCurrency?.symbol} />
          <TaxModeBadge inAti={product.inAti} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { width: '92%', alignSelf: 'center', flexDirection: 'row', alignItems: 'center' },
  picture: { width: 60, height: 60 },
  // A high price goes below the name: beside it, the name would take the whole screen.
  product: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  texts: { flex: 1, minWidth: '50%' },
  price: { alignItems: 'flex-end', marginLeft: 'auto' },
});
