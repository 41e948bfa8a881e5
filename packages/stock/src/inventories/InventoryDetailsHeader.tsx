import { LabelledValues } from '@yav/core';
import { InventoryBand } from './InventoryHeader';
import type { InventoryRecord } from './InventoryRecord';

/** Also tells what the inventory is limited to. */
export const InventoryDetailsHeader = ({ inventory }: { inventory: InventoryRecord }) => (
  <InventoryBand inventory={inventory}>
    <LabelledValues
      hasColons
      rows={[
        ['Stock_ProductFamily', inventory.productFamily?.name],
        ['Stock_ProductCategory', inventory.productCategory?.name],
      ]}
    />
  </InventoryBand>
);
