import { declareSelection, type SelectionsOf, type TypeObject } from '@yav/core';
import { MODEL } from './MODEL';

export const crm_typeObjects = [
  {
    modelName: MODEL.Event,
    fields: {
      statusSelect: declareSelection(
        ['Planned', 1, 'Crm_Status_Planned', 'secondaryColor'],
        ['Realized', 2, 'Crm_Status_Realized', 'successColor'],
        ['Canceled', 3, 'Crm_Status_Canceled', 'cautionColor'],
      ),
      typeSelect: declareSelection(
        ['Event', 0, 'Crm_Event_Category_Event', 'plannedColor'],
        ['Call', 1, 'Crm_Event_Category_Call', 'priorityColor'],
        ['Meeting', 2, 'Crm_Event_Category_Meeting', 'primaryColor'],
        ['Task', 3, 'Crm_Event_Category_Task', 'progressColor'],
        ['Leave', 4, 'Crm_Event_Category_Leave', 'secondaryColor'],
        ['Note', 5, 'Crm_Event_Category_Note', 'importantColor'],
      ),
    },
  },
  {
    modelName: MODEL.Partner,
    fields: {
      partnerTypeSelect: declareSelection(['Company', 1], ['Individual', 2]),
      // The server knows which civilities its company uses.
      titleSelect: {
        ...declareSelection(
          ['M', 1, 'Crm_Civility_M'],
          ['Ms', 2, 'Crm_Civility_Ms'],
          ['Mx', 3, 'Crm_Civility_Mx'],
        ),
        useWebContent: true,
      },
    },
  },
] as const satisfies readonly TypeObject[];

declare module '@yav/core' {
  interface SelectionTable extends SelectionsOf<typeof crm_typeObjects> {}
}
