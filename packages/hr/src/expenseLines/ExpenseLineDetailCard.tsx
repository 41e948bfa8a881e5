import {
  isMetaFile,
  useDispatch,
  usePermitted,
  useSaveOnce,
  useSelector,
  useStoredFileActions,
  useTranslator,
} from '@yav/core';
import { ActionCard, useThemeColor } from '@yav/ui';
import { ExpenseLineType } from '../models/ExpenseLineType';
import { MODEL } from '../models/MODEL';
import { ExpenseLineCard } from './ExpenseLineCard';
import type { ExpenseLineRecord } from './ExpenseLineRecord';
import { deleteExpenseLine } from './expenseLineActions';

type ExpenseLineDetailCardProps = {
  line: ExpenseLineRecord;
  /** False once its report has been sent. */
  isOpen?: boolean;
  onEdit: () => void;
  onPress?: () => void;
  onLongPress?: () => void;
};

/** An expense with what can be done with it. */
export function ExpenseLineDetailCard({
  line,
  isOpen = true,
  onEdit,
  onPress,
  onLongPress,
}: ExpenseLineDetailCardProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  const dispatch = useDispatch();
  const userId = useSelector(({ auth }) => auth.userId);
  const { readonly, canDelete } = usePermitted({ modelName: MODEL.ExpenseLine });
  const { openFile } = useStoredFileActions();
  const { save: remove, isSaving } = useSaveOnce(() =>
    dispatch(deleteExpenseLine({ expenseLineId: line.id, expenseId: line.expense?.id, userId })),
  );
  const receipt = line.justificationMetaFile;
  const isGeneral = ExpenseLineType.getExpenseMode(line) === ExpenseLineType.modes.general;

  return (
    <ActionCard
      translator={t}
      actionList={[
        {
          iconName: 'arrows-angle-expand',
          helper: t('Hr_ShowJustification'),
          large: true,
          hidden: !isGeneral || !isMetaFile(receipt),
          onPress: () => isMetaFile(receipt) && openFile(receipt),
        },
        {
          iconName: readonly ? 'file-earmark-text' : 'pencil-fill',
          helper: t(readonly ? 'Hr_See' : 'Hr_Edit'),
          hidden: !isOpen,
          onPress: onEdit,
        },
        {
          iconName: 'trash3-fill',
          iconColor: errorColor.background,
          helper: t('Hr_Delete'),
          hidden: !isOpen || !canDelete,
          disabled: isSaving,
          onPress: () => remove(),
        },
      ]}
    >
      <ExpenseLineCard line={line} onPress={onPress} onLongPress={onLongPress} />
    </ActionCard>
  );
}
