import { RecordLines, useNavigation, usePermitted, useTypes } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { InventoryRecord } from './InventoryRecord';
import { INVENTORY_LINES } from './inventoryLineTable';
import { isCounted } from './lineCount';

/** The lines of an inventory: the next one to count, and a search that opens the scanned one. */
export function InventorySearchLineContainer({ inventory }: { inventory: InventoryRecord }) {
  const { navigate } = useNavigation();
  const { Inventory } = useTypes();
  const { readonly } = usePermitted({ modelName: MODEL.Inventory });
  const { canCreate } = usePermitted({ modelName: MODEL.InventoryLine });
  const isOpen = (inventory.statusSelect ?? 0) < Inventory?.statusSelect.Completed;

  return (
    <RecordLines
      table={INVENTORY_LINES}
      owner={inventory}
      title="Stock_InventoryLines"
      isNext={(line) => !isCounted(line)}
      scanKey="trackingNumber-or-product_inventory-details"
      actionTitle="Stock_AddLine"
      onViewAll={() => navigate('InventoryLineListScreen', { inventory })}
      onAdd={
        !readonly && canCreate && isOpen
          ? () => navigate('InventorySelectProductScreen', { inventory })
          : undefined
      }
    />
  );
}
