import type { UserRecord } from '@yav/core';
import type { ExpenseLineBody } from '../expenseLines/ExpenseLineBody';
import { withNulls } from '../shared/withNulls';
import type { ExpenseLineEntry } from './ExpenseLineEntry';

/** What a new and a changed line have in common; their receipts travel under different names. */
export const getExpenseLineBody = (line: ExpenseLineEntry, user: UserRecord): ExpenseLineBody => ({
  ...withNulls({
    projectId: line.project?.id,
    projectTaskId: line.projectTask?.id,
    toInvoice: line.toInvoice,
    expenseProductId: line.expenseProduct?.id,
    expenseDate: line.expenseDate,
    totalAmount: line.totalAmount,
    totalTax: line.totalTax,
    currencyId: line.currency?.id,
    comments: line.comments,
    kilometricAllowParamId: line.kilometricAllowParam?.id,
    kilometricTypeSelect: line.kilometricTypeSelect,
    distance: line.distance,
    fromCity: line.fromCity,
    toCity: line.toCity,
  }),
  employeeId: user.employee?.id,
  expenseLineType: line.manageMode,
  companyId: user.activeCompany?.id,
});
