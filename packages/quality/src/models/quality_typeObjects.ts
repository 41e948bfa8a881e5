import { declareSelection, type SelectionsOf, type TypeObject } from '@yav/core';
import { MODEL } from './MODEL';

export const quality_typeObjects = [
  {
    modelName: MODEL.ControlEntry,
    fields: {
      statusSelect: declareSelection(
        ['Draft', 1, 'Quality_Status_Draft', 'secondaryColor'],
        ['InProgress', 2, 'Quality_Status_InProgress', 'progressColor'],
        ['Completed', 3, 'Quality_Status_Completed', 'successColor'],
        ['Canceled', 4, 'Quality_Status_Canceled', 'errorColor'],
      ),
    },
  },
  {
    // The lines of a sample have the same results.
    modelName: MODEL.ControlEntrySample,
    fields: {
      resultSelect: declareSelection(
        ['NotControlled', 1, 'Quality_ControlResult_NotControlled', 'secondaryColor'],
        ['Compliant', 2, 'Quality_ControlResult_Compliant', 'successColor'],
        ['NotCompliant', 3, 'Quality_ControlResult_NotCompliant', 'errorColor'],
      ),
    },
  },
] as const satisfies readonly TypeObject[];

declare module '@yav/core' {
  interface SelectionTable extends SelectionsOf<typeof quality_typeObjects> {}
}
