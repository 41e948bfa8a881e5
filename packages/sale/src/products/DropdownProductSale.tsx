import { LabelledValues, useDateFormat, useTranslator, useUnitPriceFormat } from '@yav/core';
import { Badge, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { SaleProductRecord } from './SaleProductRecord';

export function DropdownProductSale({ product }: { product: SaleProductRecord }) {
  const { t } = useTranslator();
  const { infoColor, cautionColor } = useThemeColor();
  const formatPrice = useUnitPriceFormat();
  const formatDay = useDateFormat();
  return (
    <>
      <LabelledValues
        rows={[
          ['Sale_PriceWT', formatPrice(product.salePrice)],
          ['Sale_SaleCurrency', product.saleCurrency?.symbol],
          ['Sale_SaleUnit', product.salesUnit?.name],
          ['Sale_LaunchDate', formatDay(product.startDate)],
          ['Sale_ProductPulledOfMarket', formatDay(product.endDate)],
        ]}
      />
      <View style={styles.badges}>
        {product.isPrototype && <Badge title={t('Sale_Prototype')} color={infoColor} />}
        {product.isUnrenewed && <Badge title={t('Sale_Unrenewed')} color={cautionColor} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ badges: { alignItems: 'flex-end' } });
