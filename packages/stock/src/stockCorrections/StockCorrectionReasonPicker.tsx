/*
 * Lets the user choose the reason of a correction from the list in the store, which is fetched
 * whenever the picker mounts. The picker itself deals in ids, while the parent gets the whole
 * reason, or `NO_REASON` when an id such as null matches none.
 */
import { useDispatch, useSelector, useTranslator, useTypes } from '@yav/core';
import { Picker } from '@yav/ui';
import { useEffect } from 'react';
import { NO_REASON, type StockCorrectionReasonRecord } from './StockCorrectionRecord';
import { fetchStockCorrectionReasons } from './stockCorrectionReasonSlice';

type StockCorrectionReasonPickerProps = {
  status?: number;
  reason: StockCorrectionReasonRecord;
  setReason: (reason: StockCorrectionReasonRecord) => void;
  isScrollViewContainer?: boolean;
  readonly?: boolean;
};

export function StockCorrectionReasonPicker({
  status,
  reason,
  setReason,
  isScrollViewContainer = false,
  readonly = false,
}: StockCorrectionReasonPickerProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { StockCorrection } = useTypes();
  // Can be empty until the fetch answers. A reason already set is then offered as the only item,
  // so that its name can be shown; with none set the picker starts empty.
  const reasons: StockCorrectionReasonRecord[] = useSelector(
    (state) => state.stockCorrectionReason.stockCorrectionReasonList,
  );
  // `dispatch` stays the same between renders, so this runs once for each mount.
  useEffect(() => {
    dispatch(fetchStockCorrectionReasons({}));
  }, [dispatch]);

  return (
    <Picker
      title={t('Stock_Reason')}
      // The reason of a record is there before the list is.
      listItems={reason.id == null || reasons.length > 0 ? reasons : [reason]}
      labelField="name"
      valueField="id"
      defaultValue={reason.id}
      onValueChange={(id: number | null) =>
        setReason(reasons.find((offered) => offered.id === id) ?? NO_REASON)
      }
      required
      readonly={readonly || status === StockCorrection?.statusSelect.Validated}
      isScrollViewContainer={isScrollViewContainer}
      translator={t}
    />
  );
}
