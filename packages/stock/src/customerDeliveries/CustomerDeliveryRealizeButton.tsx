import { useDispatch, usePermitted, useSaveAndLeave, useTranslator, useTypes } from '@yav/core';
import { Button } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { realizeCustomerDelivery } from './customerDeliverySlice';

export function CustomerDeliveryRealizeButton({
  customerDelivery: { id: stockMoveId, version, statusSelect },
}: {
  customerDelivery: StockMoveRecord;
}) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { StockMove } = useTypes();
  const { readonly } = usePermitted({ modelName: MODEL.StockMove });
  const { save, isSaving } = useSaveAndLeave(
    () => dispatch(realizeCustomerDelivery({ stockMoveId, version })),
    (navigation) => navigation.popToTop(),
  );

  if (readonly || statusSelect === StockMove?.statusSelect.Realized) return null;
  return <Button title={t('Base_Realize')} disabled={isSaving} onPress={save} />;
}
