import { declareSelection, type SelectionsOf, type TypeObject } from '@yav/core';
import { MODEL } from './MODEL';

export const helpdesk_typeObjects = [
  {
    modelName: MODEL.Ticket,
    fields: {
      prioritySelect: declareSelection(
        ['Low', 1, 'Helpdesk_Priority_Low', 'successColor'],
        ['Normal', 2, 'Helpdesk_Priority_Normal', 'priorityColor'],
        ['High', 3, 'Helpdesk_Priority_High', 'cautionColor'],
        ['Urgent', 4, 'Helpdesk_Priority_Urgent', 'importantColor'],
      ),
    },
  },
] as const satisfies readonly TypeObject[];

declare module '@yav/core' {
  interface SelectionTable extends SelectionsOf<typeof helpdesk_typeObjects> {}
}
