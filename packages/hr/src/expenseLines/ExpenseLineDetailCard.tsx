import {
  isDone,
  isMetaFile,
  useDispatch,
  usePermitted,
  useSelector,
  useStoredFileActions,
  useTranslator,
} from '@yav/core';
import { ActionCard } from '@yav/ui';
import { ExpenseLineType } from '../models/ExpenseLineType';
import { MODEL } from '../models/MODEL';
import { useEntryActions } from '../shared/useEntryActions';
import { ExpenseLineCard } from './ExpenseLineCard';
import type { ExpenseLineRecord } from './ExpenseLineRecord';
import { deleteExpenseLine } from './expenseLineActions';

type ExpenseLineDetailCardProps = {
  line: ExpenseLineRecord;
  /** False once its report has been sent. */
  isOpen?: boolean;
  onEdit: () => void;
  onDeleted?: () => void;
  onPress?: () => void;
  onLongPress?: () => void;
};

/** An expense with what can be done with it. */
export function ExpenseLineDetailCard({
  line,
  isOpen = true,
  onEdit,
  onDeleted,
  onPress,
  onLongPress,
}: ExpenseLineDetailCardProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const userId = useSelector(({ auth }) => auth.userId);
  const { readonly, canDelete } = usePermitted({ modelName: MODEL.ExpenseLine });
  const { openFile } = useStoredFileActions();
  const entryActions = useEntryActions({
    canEdit: !readonly,
    canDelete,
    onEdit,
    onDelete: async () => {
      const completed = await dispatch(
        deleteExpenseLine({ expenseLineId: line.id, expenseId: line.expense?.id, userId }),
      );
      if (isDone(completed)) onDeleted?.();
      return completed;
    },
  });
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
        ...(isOpen ? entryActions : []),
      ]}
    >
      <ExpenseLineCard line={line} onPress={onPress} onLongPress={onLongPress} />
    </ActionCard>
  );
}
