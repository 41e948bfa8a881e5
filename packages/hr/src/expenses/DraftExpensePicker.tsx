import {
  type ServerRecord,
  type TextKey,
  useDispatch,
  useSelector,
  useTranslator,
} from '@yav/core';
import { Picker } from '@yav/ui';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ExpenseRecord } from './ExpenseRecord';
import { searchExpenseDraft } from './expenseActions';

type DraftExpensePickerProps = {
  title?: TextKey;
  defaultValue?: ServerRecord | null;
  onChange?: (expense: ExpenseRecord) => void;
  readonly?: boolean;
  required?: boolean;
  style?: StyleProp<ViewStyle>;
};

const ignore = () => {};

/** Picks one of the user's reports that still take lines. */
export function DraftExpensePicker({
  title = 'Hr_Expense',
  onChange = ignore,
  ...picker
}: DraftExpensePickerProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const userId = useSelector(({ auth }) => auth.userId);
  const drafts = useSelector(({ expense }) => expense.expenseDraftList);
  useEffect(() => {
    dispatch(searchExpenseDraft({ userId }));
  }, [dispatch, userId]);
  return (
    <Picker<ExpenseRecord, ExpenseRecord>
      {...picker}
      title={t(title)}
      listItems={drafts}
      labelField="expenseSeq"
      valueField="id"
      isValueItem
      emptyValue={false}
      onValueChange={onChange}
      isScrollViewContainer
      translator={t}
    />
  );
}
