import {
  createRecordPicker,
  displayItemName,
  type InForm,
  type ServerRecord,
  useSelector,
} from '@yav/core';
import { manufOrderReducer, updateManufOrder } from './manufOrderSlice';
import { useFormLimit } from './useFormLimit';

/** Offers the operations of the form's manufacturing order; without one those of all orders. */
export const OperationOrderSearchBar = createRecordPicker<ServerRecord, InForm>({
  place: manufOrderReducer.places.operationOrderList,
  display: displayItemName,
  title: 'Hr_OperationOrder',
  useSearch: ({ objectState }) => {
    useFormLimit({ objectState }, 'manufOrder', updateManufOrder);
    return { manufOrderId: useSelector(({ hr_manufOrder }) => hr_manufOrder.manufOrder?.id) };
  },
});
