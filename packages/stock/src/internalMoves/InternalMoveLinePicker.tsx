import { useDispatch, useSelector, useTranslator, useTypes } from '@yav/core';
import { Picker } from '@yav/ui';
import { useEffect } from 'react';
import { fetchUnit } from '../units/unitSlice';

type Unit = { id: number | null; name?: string };

type InternalMoveLinePickerProps = {
  unit?: Unit | null;
  /** Of the move. */
  status?: number;
  /** The empty choice is a unit without id. */
  setUnit: (unit: Unit) => void;
  isScrollViewContainer?: boolean;
  readonly?: boolean;
};

const NO_UNIT: Unit = { id: null, name: '' };

/** The unit in which the goods are moved. */
export function InternalMoveLinePicker({
  unit,
  status,
  setUnit,
  isScrollViewContainer = false,
  readonly = false,
}: InternalMoveLinePickerProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { Realized, Canceled } = useTypes().StockMove?.statusSelect ?? {};
  const unitList: Unit[] = useSelector((state) => state.unit.unitList);
  useEffect(() => {
    dispatch(fetchUnit());
  }, [dispatch]);

  return (
    <Picker<Unit, Unit['id']>
      title={t('Stock_Unit')}
      // The line's own unit has its name before the others are there.
      listItems={unitList.length === 0 && unit?.id != null ? [unit] : unitList}
      labelField="name"
      valueField="id"
      defaultValue={unit?.id}
      onValueChange={(id) => setUnit(unitList.find((item) => item.id === id) ?? NO_UNIT)}
      required
      readonly={readonly || status === Realized || status === Canceled}
      isScrollViewContainer={isScrollViewContainer}
      translator={t}
    />
  );
}
