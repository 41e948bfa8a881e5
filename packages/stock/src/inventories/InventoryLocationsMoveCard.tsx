import { LocationsMoveCard } from '../cards/LocationsMoveCard';
import type { InventoryRecord } from './InventoryRecord';

/** The lockers between which is counted; nothing where the whole location is. */
export const InventoryLocationsMoveCard = ({
  inventory: { fromRack, toRack },
}: {
  inventory: InventoryRecord;
}) =>
  fromRack ? (
    <LocationsMoveCard isLockerCard fromStockLocation={fromRack} toStockLocation={toRack} />
  ) : null;
