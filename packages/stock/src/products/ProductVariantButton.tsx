/*
 * Offers a button to the list of a product's variants, unless the user may not see that model or
 * the product has no variant record.
 */
import { useNavigation, usePermitted, useTranslator } from '@yav/core';
import { Button } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import type { StockProductRecord } from './StockProductRecord';

type ProductVariantButtonProps = {
  product: StockProductRecord;
  companyID?: number | null;
  stockLocationId?: number | null;
};

export function ProductVariantButton(props: ProductVariantButtonProps) {
  const { t } = useTranslator();
  const navigation = useNavigation();
  const { hidden } = usePermitted({ modelName: MODEL.ProductVariant });

  // This return has to stay below the hooks, which must run at each render.
  if (hidden || props.product.productVariant == null) return null;
  return (
    <Button
      title={t('Stock_Variants')}
      onPress={() => navigation.navigate('ProductListVariantScreen', props)}
    />
  );
}
