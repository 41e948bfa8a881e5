/*
 * Puts the tools of the expense screens in the header: a creation button for the list, and the
 * record tools and a refresh for the details. Both parts are hooks that run together whatever
 * screen is open, so each names the screen it serves and reads what it needs from the store.
 */
import {
  useCreationHeader,
  useDispatch,
  useNavigation,
  useRecordHeader,
  useRefreshAction,
  useSaveOnce,
  useSelector,
} from '@yav/core';
import { useCallback } from 'react';
import { ExpenseType } from '../models/ExpenseType';
import { MODEL } from '../models/MODEL';
import { type CreatedExpense, fetchExpenseById, quickCreateExpense } from './expenseActions';

/**
 * One shared object, because a literal inside the selector would be a new reference at each call
 * and look like a change.
 */
const NO_SETTINGS: Record<string, boolean | undefined> = {};

/** Makes a new report at once, and opens it where the user can fill it there. */
function useNewExpense() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { isManualCreationOfExpenseAllowed, isLineCreationOfExpenseDetailsAllowed } = useSelector(
    ({ appConfig }) => appConfig.mobileSettings ?? NO_SETTINGS,
  );
  const { save: createReport, isSaving } = useSaveOnce(async () => {
    // Kept from before the request, to tell afterwards whether the user has moved on. If he left
    // route 'a' for 'b' meanwhile, the keys differ and he is not pulled to the new report; the
    // report is created all the same.
    const openedFrom = navigation.getCurrentRoute?.()?.key;
    const { payload } = await dispatch(quickCreateExpense());
    const idExpense = (payload as CreatedExpense)?.expenseId;
    const isStillThere = navigation.getCurrentRoute?.()?.key === openedFrom;
    if (idExpense && isLineCreationOfExpenseDetailsAllowed && isStillThere) {
      navigation.navigate('ExpenseDetailsScreen', {
        idExpense,
        expenseMode: ExpenseType.mode.personnal,
        isManualCreation: true,
      });
    }
  });
  useCreationHeader('hr_expenses_list', {
    key: 'newExpense',
    title: 'Hr_CreateExpense',
    model: MODEL.Expense,
    isHidden: isManualCreationOfExpenseAllowed !== true,
    isBusy: isSaving,
    onPress: createReport,
  });
}

const REFRESH = { key: 'refreshExpenseDetails', showInHeader: true };

function useExpenseDetails() {
  const dispatch = useDispatch();
  // Undefined as long as no report is in the store.
  const expenseId = useSelector(({ expense }) => expense.expense?.id);
  useRecordHeader('hr_expense_details', { model: MODEL.Expense, modelId: expenseId });
  const load = useCallback(
    () => dispatch(fetchExpenseById({ ExpenseId: expenseId })),
    [dispatch, expenseId],
  );
  useRefreshAction('hr_expense_details', 'Hr_RefreshExpenseDetails', load, REFRESH);
}

/** The header's tools of the expense screens; runs logged out, too. */
export function useExpenseHeaders() {
  useNewExpense();
  useExpenseDetails();
}
