import {
  useDispatch,
  useFreshButton,
  useNavigation,
  useSaveOnce,
  useSelector,
  useTranslator,
} from '@yav/core';
import { Alert, Button } from '@yav/ui';
import { useState } from 'react';
import { DraftExpensePicker } from '../expenses/DraftExpensePicker';
import type { ExpenseRecord } from '../expenses/ExpenseRecord';
import { createExpense, updateExpense } from '../expenses/expenseActions';
import { findNewest } from '../shared/findNewest';
import { getOwnUser } from '../shared/ownUser';

type ExpenseAddPopupProps = {
  visible: boolean;
  onClose: () => void;
  /** Ids of lines. */
  selectedItems: number[];
};

/** Puts lines into one of the user's drafts, or into a new report. */
export function ExpenseAddPopup({ visible, onClose, selectedItems }: ExpenseAddPopupProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { employee, activeCompany } = useSelector(getOwnUser);
  const [chosen, setChosen] = useState<ExpenseRecord | null>(null);
  const draft = useSelector(({ expense }) => findNewest(expense.expenseDraftList, chosen));

  const close = () => {
    setChosen(null);
    onClose();
  };
  const { save, isSaving } = useSaveOnce(
    (write: () => unknown) => write(),
    () => {
      close();
      if (navigation.isFocused()) navigation.navigate('ExpenseListScreen');
    },
  );
  const addToDraft = () =>
    draft &&
    dispatch(
      updateExpense({
        expenseId: draft.id,
        version: draft.version,
        expenseLineIdList: selectedItems,
      }),
    );
  const createReport = () =>
    dispatch(
      createExpense({
        expense: {
          expenseLineIdList: selectedItems,
          employeeId: employee?.id,
          companyId: activeCompany?.id,
          currencyId: activeCompany?.currency?.id,
        },
      }),
    );

  const isFresh = useFreshButton(draft?.id);
  return (
    <Alert
      visible={visible}
      translator={t}
      cancelButtonConfig={{ onPress: close }}
      confirmButtonConfig={{
        title: t('Base_Add'),
        onPress: () => save(addToDraft),
        disabled: draft === null || isSaving || isFresh,
      }}
    >
      <DraftExpensePicker defaultValue={draft} onChange={setChosen} />
      <Button
        title={t('Hr_NewExpense')}
        iconName="plus-lg"
        isNeutralBackground
        disabled={isSaving || isFresh}
        onPress={() => save(createReport)}
      />
    </Alert>
  );
}
