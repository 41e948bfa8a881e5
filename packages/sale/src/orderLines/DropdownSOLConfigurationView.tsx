/*
 * Shows how an order line is supplied and the log of its price calculation. The stored supply
 * number is turned into a title through the declared selection, so 1 gives the one for FromStock.
 */
import { LabelledValues, useTypeHelpers, useTypes } from '@yav/core';
import type { SaleOrderLineRecord } from './SaleOrderLineRecord';

type DropdownSOLConfigurationViewProps = Pick<
  SaleOrderLineRecord,
  'saleSupplySelect' | 'pricingScaleLogs'
>;

export function DropdownSOLConfigurationView({
  saleSupplySelect,
  pricingScaleLogs,
}: DropdownSOLConfigurationViewProps) {
  const { SaleOrderLine } = useTypes();
  const { getItemTitle } = useTypeHelpers();
  return (
    <LabelledValues
      keeps={['Sale_SupplyMethod']}
      rows={[
        ['Sale_SupplyMethod', getItemTitle(SaleOrderLine?.saleSupplySelect, saleSupplySelect)],
        ['Sale_PriceCalculationDetails', pricingScaleLogs],
      ]}
    />
  );
}
