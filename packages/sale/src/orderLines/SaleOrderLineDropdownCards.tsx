import { FoldedCards } from '@yav/core';
import { DropdownSOLConfigurationView } from './DropdownSOLConfigurationView';
import { DropdownSOLMarginView } from './DropdownSOLMarginView';
import type { SaleOrderLineRecord } from './SaleOrderLineRecord';

export const SaleOrderLineDropdownCards = ({
  saleOrderLine,
}: {
  saleOrderLine: SaleOrderLineRecord;
}) => (
  <FoldedCards
    cards={[
      ['Sale_Margin', <DropdownSOLMarginView key="margin" {...saleOrderLine} />],
      [
        'Sale_Configuration',
        <DropdownSOLConfigurationView key="configuration" {...saleOrderLine} />,
      ],
    ]}
  />
);
