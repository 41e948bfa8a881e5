import { checkNullString, RecordSummary, useTranslator, useTypes } from '@yav/core';
import { Label } from '@yav/ui';
import type { ExpenseRecord } from '../expenses/ExpenseRecord';
import { useCompanyCurrency } from '../shared/useCompanyCurrency';

export function ExpenseHeader({ expense }: { expense: ExpenseRecord }) {
  const { t } = useTranslator();
  const { Expense } = useTypes();
  const currency = useCompanyCurrency();
  const { expenseSeq, inTaxTotal, statusSelect, groundForRefusal } = expense;
  const isRefused = statusSelect != null && statusSelect === Expense?.statusSelect?.Refused;
  return (
    <RecordSummary
      title={`${t('Hr_ExpenseNumber')} ${expenseSeq ?? ''}`}
      texts={[`${t('Hr_TotalATI')}: ${inTaxTotal ?? ''} ${currency}`]}
      badges={[{ selection: Expense?.statusSelect, value: statusSelect }]}
    >
      {isRefused && !checkNullString(groundForRefusal) && (
        <Label message={`${t('Hr_GroundForRefusal')} : ${groundForRefusal}`} />
      )}
    </RecordSummary>
  );
}
