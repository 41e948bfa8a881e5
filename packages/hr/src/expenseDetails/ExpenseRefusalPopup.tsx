import { useDispatch } from '@yav/core';
import type { ExpenseRecord } from '../expenses/ExpenseRecord';
import { refuseExpense } from '../expenses/expenseActions';
import { RefusalPopup, type RefusalPopupProps } from '../shared/RefusalPopup';

type ExpenseRefusalPopupProps = Omit<RefusalPopupProps, 'onValidate'> & { expense: ExpenseRecord };

export function ExpenseRefusalPopup({
  expense: { id, version },
  ...popup
}: ExpenseRefusalPopupProps) {
  const dispatch = useDispatch();
  return (
    <RefusalPopup
      {...popup}
      onValidate={(groundForRefusal) =>
        dispatch(refuseExpense({ expenseId: id, version, groundForRefusal }))
      }
    />
  );
}
