/*
 * Shows the counted quantity of a correction beside the one in the database, and lets the count be
 * edited in a draft that isn't readonly.
 */
import { useQuantityFormat, useTranslator, useTypes } from '@yav/core';
import { CountedQuantityCard } from '../cards/CountedQuantityCard';
import type { StockProductRecord } from '../products/StockProductRecord';

type StockCorrectionQuantityCardProps = {
  stockProduct?: StockProductRecord;
  status?: number;
  /** What was counted; null while it isn't known. */
  realQty: number | null;
  /** Null where the database has no record of it; absent while it is being read. */
  databaseQty?: number | string | null;
  setRealQty: (quantity: number) => void;
  /**
   * Called apart from `setRealQty`, so that the details screen can bring up its save button before
   * the field is left.
   */
  onTyping?: () => void;
  readonly?: boolean;
};

export function StockCorrectionQuantityCard({
  stockProduct,
  status,
  realQty,
  databaseQty,
  setRealQty,
  onTyping,
  readonly = false,
}: StockCorrectionQuantityCardProps) {
  const { t } = useTranslator();
  const { StockCorrection } = useTypes();
  const formatQuantity = useQuantityFormat();
  // Keeps three cases apart: still being read, no record, and a quantity. A recorded 0 is a
  // quantity, so the tests are against undefined and null, not for a falsy value.
  const getDatabaseText = () => {
    if (databaseQty === undefined) return '-';
    if (databaseQty === null) return t('Base_Unknown');
    return `${formatQuantity(databaseQty)} ${stockProduct?.unit?.name ?? ''}`;
  };
  return (
    <CountedQuantityCard
      label="Stock_RealQty"
      databaseText={getDatabaseText()}
      quantity={realQty}
      setQuantity={setRealQty}
      onTyping={onTyping}
      editable={!readonly && status === StockCorrection?.statusSelect.Draft}
    />
  );
}
