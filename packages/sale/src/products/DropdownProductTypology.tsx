import { LabelledValues, useTypeHelpers, useTypes } from '@yav/core';
import type { SaleProductRecord } from './SaleProductRecord';

export function DropdownProductTypology({ product }: { product: SaleProductRecord }) {
  const { SaleProduct } = useTypes();
  const { getItemTitle } = useTypeHelpers();
  const titleOf = (
    field: 'productTypeSelect' | 'productSubTypeSelect' | 'procurementMethodSelect',
  ) => getItemTitle(SaleProduct?.[field], product[field]);
  return (
    <LabelledValues
      rows={[
        ['Sale_Type', titleOf('productTypeSelect')],
        ['Sale_SubType', titleOf('productSubTypeSelect')],
        ['Sale_ProductFamily', product.productFamily?.name],
        ['Sale_CategoryFamily', product.productCategory?.name],
        ['Sale_ProcurementMethod', titleOf('procurementMethodSelect')],
      ]}
    />
  );
}
