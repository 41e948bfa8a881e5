import {
  FormScreen,
  fetchCompanies,
  formatDate,
  getOwnedList,
  type ScreenProps,
  type StoreState,
  useDispatch,
  useRecordHeader,
  useSelector,
  useUnsavedEntry,
} from '@yav/core';
import { afterFrame } from '@yav/ui';
import { useEffect } from 'react';
import type { ExpenseLineRecord } from '../expenseLines/ExpenseLineRecord';
import { createExpenseLine, updateExpenseLine } from '../expenseLines/expenseLineActions';
import { ExpenseLineType } from '../models/ExpenseLineType';
import { MODEL } from '../models/MODEL';
import { findNewest } from '../shared/findNewest';
import { getOwnUser } from '../shared/ownUser';
import type { ExpenseLineEntry } from './ExpenseLineEntry';
import { getExpenseLineBody } from './getExpenseLineBody';
import { useOwnDistance } from './useOwnDistance';

const { general, kilometric } = ExpenseLineType.modes;

/** Where the line was opened from. */
function getListed(
  { auth, expenseLine }: StoreState,
  line: ExpenseLineRecord | undefined,
  idExpense: number | undefined,
) {
  const kind = ExpenseLineType.getExpenseMode(line);
  return idExpense === undefined
    ? getOwnedList<ExpenseLineRecord>(expenseLine, 'expenseLineList', auth.userId)
    : getOwnedList<ExpenseLineRecord>(expenseLine, `${kind}ExpenseLineList`, idExpense);
}

export function ExpenseLineFormScreen({ route }: ScreenProps<'ExpenseLineFormScreen'>) {
  const { expenseLine, idExpense, versionExpense, modeExpense, justificationMetaFile } =
    route.params ?? {};
  const dispatch = useDispatch();
  const line = useSelector((state) =>
    findNewest(getListed(state, expenseLine, idExpense), expenseLine),
  );
  useRecordHeader('hr_expenseLine_details', { model: MODEL.ExpenseLine, modelId: line?.id });
  // A receipt that was photographed is worth a question, also before anything is typed.
  useUnsavedEntry(() => justificationMetaFile !== undefined);
  useOwnDistance();
  useEffect(() => {
    afterFrame(() => dispatch(fetchCompanies()));
  }, [dispatch]);

  return (
    <FormScreen<ExpenseLineEntry>
      formKey="hr_Expenseline"
      record={
        line && {
          ...line,
          manageMode: ExpenseLineType.getExpenseMode(line),
          hideToggle: true,
          isFromExpense: idExpense !== undefined,
        }
      }
      getValue={(entry, state) => ({
        ...entry,
        companyName: getOwnUser(state).activeCompany?.name,
        totalAmount: entry.totalAmount ?? 0,
        totalTax: entry.totalTax ?? 0,
        distance: entry.distance ?? 0,
      })}
      getCreationValue={(state, { time }) => {
        const { activeCompany } = getOwnUser(state);
        const hasCurrencies = state.appConfig.mobileSettings?.isMultiCurrencyEnabled === true;
        return {
          manageMode: modeExpense ?? general,
          hideToggle: justificationMetaFile !== undefined,
          isFromExpense: false,
          justificationMetaFile,
          expenseDate: formatDate(time, 'YYYY-MM-DD'),
          companyName: activeCompany?.name,
          currency: hasCurrencies ? activeCompany?.currency : undefined,
          totalAmount: 0,
          totalTax: 0,
          distance: 0,
        };
      }}
      actions={[
        {
          key: idExpense === undefined ? 'create-expenseLine' : 'create-and-link-expenseLine',
          type: 'create',
          write: (entry, state) =>
            createExpenseLine({
              expenseLine: {
                ...getExpenseLineBody(entry, getOwnUser(state)),
                justificationFileId: entry.justificationMetaFile?.id,
              },
              idExpense,
              versionExpense,
            }),
        },
        {
          key: 'update-expenseLine',
          type: 'update',
          write: (entry, state) =>
            updateExpenseLine({
              expenseLine: {
                id: entry.id,
                version: entry.version,
                expenseId: entry.expense?.id === idExpense ? null : entry.expense?.id,
                ...getExpenseLineBody(entry, getOwnUser(state)),
                justificationMetaFileId:
                  entry.manageMode === kilometric
                    ? null
                    : (entry.justificationMetaFile?.id ?? null),
              },
              expenseId: idExpense,
              userId: state.auth.userId,
            }),
        },
      ]}
    />
  );
}
