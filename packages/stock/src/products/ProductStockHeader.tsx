/*
 * Shows the product at the head of a stock screen, with two places to press: the picture opens the
 * image screen, and the texts open the details. The product is given by the caller and isn't read
 * here. Its name, code and stock unit are shown as they stand in that record.
 */
import { useNavigation, useTranslator, YAVImage } from '@yav/core';
import { Text } from '@yav/ui';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import { ProductCardDetails } from './ProductCardDetails';
import type { StockProductRecord } from './StockProductRecord';

type ProductStockHeaderProps = {
  product: StockProductRecord;
  /** What the shown stock is limited to; the details screen goes on with them. */
  companyId?: number | null;
  /**
   * Only its id is passed on, and it is undefined if no location is chosen.
   */
  stockLocation?: StockLocationRecord | null;
};

export function ProductStockHeader({ product, companyId, stockLocation }: ProductStockHeaderProps) {
  const { t } = useTranslator();
  const navigation = useNavigation();
  // The route spells the company `companyID`, so the prop is renamed on the way. The details
  // screen doesn't show these limits itself but hands them to its variants button, so leaving them
  // out here would widen the stock shown for the variants.
  const openDetails = () =>
    navigation.navigate('ProductDetailsScreen', {
      product,
      companyID: companyId,
      stockLocationId: stockLocation?.id,
    });

  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="imagebutton"
        accessibilityLabel={product.name}
        activeOpacity={0.9}
        onPress={() => navigation.navigate('ProductImageScreen', { product })}
      >
        <YAVImage
          metaFile={product.picture}
          resizeMode="contain"
          imageSize={styles.picture}
          defaultIconSize={60}
        />
      </TouchableOpacity>
      <ProductCardDetails onPress={openDetails} style={styles.details}>
        <Text writingType="title" fontSize={18}>
          {product.name}
        </Text>
        <Text fontSize={16}>{product.code}</Text>
        <Text>{`${t('Stock_StockUnit')} : ${product.unit?.name ?? ''}`}</Text>
      </ProductCardDetails>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '90%', alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 60, height: 60 },
  details: { flex: 1 },
});
