import { SaveButton, usePermitted, useTranslator } from '@yav/core';
import { ButtonRow, useThemeColor } from '@yav/ui';
import type { ExpenseRecord } from '../expenses/ExpenseRecord';
import { deleteExpense, sendExpense, validateExpense } from '../expenses/expenseActions';
import { MODEL } from '../models/MODEL';
import { REPORT_STATUS } from '../shared/REPORT_STATUS';
import { ValidationButtons } from '../shared/ValidationButtons';
import { ExpenseRefusalPopup } from './ExpenseRefusalPopup';

type ExpenseDetailsValidationButtonProps = {
  expense: ExpenseRecord;
  /** The user has just created the report, and may think better of it. */
  isManualCreation?: boolean;
};

/** What moves a report on, at the bottom of its details. */
export function ExpenseDetailsValidationButton({
  expense,
  isManualCreation = false,
}: ExpenseDetailsValidationButtonProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  const { readonly, canDelete } = usePermitted({ modelName: MODEL.Expense });
  const { id: expenseId, version, statusSelect } = expense;
  if (readonly) return null;
  if (statusSelect !== REPORT_STATUS.Draft) {
    return (
      <ValidationButtons
        report={expense}
        statusSelect={statusSelect}
        validate={() => validateExpense({ expenseId, version })}
        renderRefusal={(popup) => <ExpenseRefusalPopup {...popup} expense={expense} />}
      />
    );
  }
  return (
    <ButtonRow>
      {canDelete && (
        <SaveButton
          title={t(isManualCreation ? 'Base_Cancel' : 'Hr_Delete')}
          iconName={isManualCreation ? 'x-lg' : 'trash3-fill'}
          color={errorColor}
          width="45%"
          write={() => deleteExpense({ expenseId })}
          leave={(navigation) => navigation.goBack()}
        />
      )}
      <SaveButton
        title={t('Hr_Send')}
        iconName="send-fill"
        width="45%"
        write={() => sendExpense({ expenseId, version })}
      />
    </ButtonRow>
  );
}
