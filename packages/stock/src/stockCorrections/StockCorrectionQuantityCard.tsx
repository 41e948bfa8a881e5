import { useQuantityFormat, useTranslator, useTypes } from '@yav/core';
import { CountedQuantityCard } from '../cards/CountedQuantityCard';
import type { StockProductRecord } from '../products/StockProductRecord';

type StockCorrectionQuantityCardProps = {
  stockProduct?: StockProductRecord;
  status?: number;
  /** What was counted; null while it isn't known. */
  realQty: number | null;
  /** Null where the database has no record of it. */
  databaseQty?: number | string | null;
  setRealQty: (quantity: number) => void;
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
  return (
    <CountedQuantityCard
      label="Stock_RealQty"
      databaseText={
        databaseQty === null
          ? t('Base_Unknown')
          : `${formatQuantity(databaseQty)} ${stockProduct?.unit?.name ?? ''}`
      }
      quantity={realQty}
      setQuantity={setRealQty}
      onTyping={onTyping}
      editable={!readonly && status === StockCorrection?.statusSelect.Draft}
    />
  );
}
