/*
 * Declares the choices that orders and operations have in their selection fields, each with a name
 * and a number and, where it is shown as a badge, a title key and a colour. Other code goes from
 * the name to the number, as `statusSelect.Planned` gives 3, so the numbers must stay those that
 * the server stores.
 */
import { declareSelection, type SelectionsOf, type TypeObject } from '@yav/core';
import { MODEL } from './MODEL';

/** Orders and their operations go through the same ones. */
const statusSelect = declareSelection(
  ['Draft', 1, 'Manufacturing_Status_Draft', 'secondaryColor'],
  ['Canceled', 2, 'Manufacturing_Status_Canceled', 'errorColor'],
  ['Planned', 3, 'Manufacturing_Status_Planned', 'plannedColor'],
  ['InProgress', 4, 'Manufacturing_Status_InProgress', 'progressColor'],
  ['StandBy', 5, 'Manufacturing_Status_StandBy', 'cautionColor'],
  ['Finished', 6, 'Manufacturing_Status_Finished', 'successColor'],
  ['Merged', 7, 'Manufacturing_Status_Merged', 'priorityColor'],
);

export const manufacturing_typeObjects = [
  {
    modelName: MODEL.ManufOrder,
    fields: {
      statusSelect,
      typeSelect: declareSelection(['production', 1], ['permanent', 2], ['maintenance', 3]),
      prioritySelect: declareSelection(
        ['Low', 1, 'Manufacturing_Priority_Low', 'plannedColor'],
        ['Normal', 2, 'Manufacturing_Priority_Normal', 'priorityColor'],
        ['High', 3, 'Manufacturing_Priority_High', 'cautionColor'],
        ['Urgent', 4, 'Manufacturing_Priority_Urgent', 'errorColor'],
      ),
    },
  },
  { modelName: MODEL.OperationOrder, fields: { statusSelect } },
] as const satisfies readonly TypeObject[];

/**
 * Adds these selections to the core's own table of types, so that a name such as `StandBy` is
 * checked at compile time. The `as const` above keeps the literal names that this needs.
 */
declare module '@yav/core' {
  interface SelectionTable extends SelectionsOf<typeof manufacturing_typeObjects> {}
}
