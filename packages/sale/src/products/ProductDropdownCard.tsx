import { FoldedCards, useSelector } from '@yav/core';
import type { ComponentProps } from 'react';
import { DropdownMultipleQuantities } from './DropdownMultipleQuantities';
import { DropdownProductSale } from './DropdownProductSale';
import { DropdownProductTypology } from './DropdownProductTypology';
import type { SaleProductRecord } from './SaleProductRecord';
import { useCompanyProduct } from './useCompanyProduct';

export function ProductDropdownCard({ product: given }: { product: SaleProductRecord }) {
  const product = useCompanyProduct(given) ?? given;
  const isManaged = useSelector(({ appConfig }) => appConfig.sale?.manageMultipleSaleQuantity);
  const cards: ComponentProps<typeof FoldedCards>['cards'] = [
    ['Sale_ProductTypology', <DropdownProductTypology key="typology" product={product} />],
    ['Sale_Sale', <DropdownProductSale key="sale" product={product} />],
  ];
  if (isManaged && product.saleProductMultipleQtyList?.length) {
    cards.push([
      'Sale_MultipleQuantities',
      <DropdownMultipleQuantities key="quantities" product={product} />,
      product.allowToForceSaleQty === false ? 'lock-fill' : undefined,
    ]);
  }
  return <FoldedCards cards={cards} />;
}
