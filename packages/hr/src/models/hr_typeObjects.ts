/*
 * Declares the selection values of the HR models, each with its name, its number and, where given,
 * a title and a colour. The same table supplies the types of the core's SelectionTable, so code
 * and types cannot drift apart.
 */
import { declareSelection, type SelectionsOf, type TypeObject } from '@yav/core';
import { MODEL } from './MODEL';

/** What expense reports and timesheets go through alike. */
const UNTIL_VALIDATED = [
  ['Draft', 1, 'Hr_Status_Draft', 'secondaryColor'],
  ['WaitingValidation', 2, 'Hr_Status_WaitingValidation', 'cautionColor'],
  ['Validate', 3, 'Hr_Status_Validate', 'successColor'],
] as const;

/**
 * Numbers have a meaning only within their model: 4 is Reimbursed for an expense, Refused for a
 * timesheet and Stop for a timer. Compare a status with the selection of its own model.
 */
export const hr_typeObjects = [
  {
    modelName: MODEL.Expense,
    fields: {
      statusSelect: declareSelection(
        ...UNTIL_VALIDATED,
        ['Reimbursed', 4, 'Hr_Status_Reimbursed', 'priorityColor'],
        ['Refused', 5, 'Hr_Status_Refused', 'importantColor'],
        ['Canceled', 6, 'Hr_Status_Canceled', 'plannedColor'],
      ),
    },
  },
  {
    modelName: MODEL.ExpenseLine,
    fields: {
      kilometricTypeSelect: declareSelection(
        ['OneWay', 1, 'Hr_KilomectricTypeSelect_OneWay'],
        ['RoundTrip', 2, 'Hr_KilomectricTypeSelect_RoundTrip'],
      ),
    },
  },
  {
    modelName: MODEL.Timer,
    specificKey: 'Timer',
    fields: {
      statusSelect: declareSelection(
        ['Draft', 1, undefined, 'secondaryColor'],
        ['Start', 2, undefined, 'progressColor'],
        ['Pause', 3, undefined, 'cautionColor'],
        ['Stop', 4, undefined, 'successColor'],
      ),
    },
  },
  {
    modelName: MODEL.Timesheet,
    fields: {
      statusSelect: declareSelection(
        ...UNTIL_VALIDATED,
        ['Refused', 4, 'Hr_Status_Refused', 'importantColor'],
        ['Canceled', 5, 'Hr_Status_Canceled', 'plannedColor'],
      ),
    },
  },
  {
    modelName: MODEL.Employee,
    fields: { timesheetImputationSelect: declareSelection(['Project', 1], ['ManufOrder', 2]) },
  },
] as const satisfies readonly TypeObject[];

/**
 * Relies on the "as const" above, which keeps names and numbers as literal types; without it they
 * would widen to string and number.
 */
declare module '@yav/core' {
  interface SelectionTable extends SelectionsOf<typeof hr_typeObjects> {}
}
