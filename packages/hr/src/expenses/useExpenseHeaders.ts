import {
  headerActionsProvider,
  useDispatch,
  useNavigation,
  usePermitted,
  useRecordHeader,
  useSaveOnce,
  useSelector,
  useTranslator,
} from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import { ExpenseType } from '../models/ExpenseType';
import { MODEL } from '../models/MODEL';
import { type CreatedExpense, fetchExpenseById, quickCreateExpense } from './expenseActions';

const useIconColor = () => useThemeColor().primaryColor.background;

/** Makes a new report at once, and opens it where the user can fill it there. */
function useNewExpense() {
  const { t } = useTranslator();
  const iconColor = useIconColor();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { canCreate } = usePermitted({ modelName: MODEL.Expense });
  const { isManualCreationOfExpenseAllowed: isOffered, isLineCreationOfExpenseDetailsAllowed } =
    useSelector(({ appConfig }) => appConfig.mobileSettings ?? NO_SETTINGS);
  const { save: createReport, isSaving } = useSaveOnce(async () => {
    const { payload } = await dispatch(quickCreateExpense());
    const idExpense = (payload as CreatedExpense)?.expenseId;
    if (idExpense && isLineCreationOfExpenseDetailsAllowed) {
      navigation.navigate('ExpenseDetailsScreen', {
        idExpense,
        expenseMode: ExpenseType.mode.personnal,
        isManualCreation: true,
      });
    }
  });

  useEffect(() => {
    headerActionsProvider.registerModel('hr_expenses_list', {
      actions: [
        {
          key: 'newExpense',
          order: 10,
          iconName: 'plus-lg',
          iconColor,
          title: t('Hr_CreateExpense'),
          hideIf: isOffered !== true || !canCreate,
          disableIf: isSaving,
          showInHeader: true,
          onPress: () => createReport(),
        },
      ],
    });
  }, [t, iconColor, isOffered, canCreate, isSaving, createReport]);
}

const NO_SETTINGS: Record<string, boolean | undefined> = {};

function useExpenseDetails() {
  const { t } = useTranslator();
  const iconColor = useIconColor();
  const dispatch = useDispatch();
  const expenseId = useSelector(({ expense }) => expense.expense?.id);
  useRecordHeader('hr_expense_details', { model: MODEL.Expense, modelId: expenseId });

  useEffect(() => {
    headerActionsProvider.registerModel('hr_expense_details', {
      actions: [
        {
          key: 'refreshExpenseDetails',
          order: 10,
          iconName: 'arrow-repeat',
          iconColor,
          title: t('Hr_RefreshExpenseDetails'),
          showInHeader: true,
          onPress: () => dispatch(fetchExpenseById({ ExpenseId: expenseId })),
        },
      ],
    });
  }, [t, iconColor, dispatch, expenseId]);
}

/** The header's tools of the expense screens; runs logged out, too. */
export function useExpenseHeaders() {
  useNewExpense();
  useExpenseDetails();
}
