import { RecordSummary, useTranslator, useTwoDecimalFormat, useTypes } from '@yav/core';
import type { ExpenseRecord } from '../expenses/ExpenseRecord';
import { GroundForRefusal } from '../shared/GroundForRefusal';
import { useCompanyCurrency } from '../shared/useCompanyCurrency';

export function ExpenseHeader({ expense }: { expense: ExpenseRecord }) {
  const { t } = useTranslator();
  const { Expense } = useTypes();
  const currency = useCompanyCurrency();
  const formatAmount = useTwoDecimalFormat();
  const { expenseSeq, inTaxTotal, statusSelect, groundForRefusal } = expense;
  return (
    <RecordSummary
      title={`${t('Hr_ExpenseNumber')} ${expenseSeq ?? ''}`}
      texts={[`${t('Hr_TotalATI')}: ${formatAmount(inTaxTotal)}\u00a0${currency}`]}
      badges={[{ selection: Expense?.statusSelect, value: statusSelect }]}
    >
      <GroundForRefusal
        statuses={Expense?.statusSelect}
        statusSelect={statusSelect}
        ground={groundForRefusal}
      />
    </RecordSummary>
  );
}
