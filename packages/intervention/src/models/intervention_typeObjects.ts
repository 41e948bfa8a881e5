/*
 * Declares the selections of equipment, interventions and questions: for each choice a name for
 * the code, the stored value, and where needed a translation key and a colour. The rest of the
 * module uses the names and looks the values up, so the numbers stay in this one place. The same
 * array also feeds the types of the core.
 */
import { declareSelection, type SelectionsOf, type TypeObject } from '@yav/core';
import { MODEL } from './MODEL';

/**
 * The value is what searches and writes send: Started stands for 30 both in the criteria of the
 * active intervention and in a status change. Changing a value therefore changes what is asked of
 * the server, and renaming a choice breaks the code that uses its name. The const assertion keeps
 * names and values as literal types, while satisfies checks the shape without widening them.
 */
export const intervention_typeObjects = [
  {
    modelName: MODEL.Equipment,
    fields: {
      serviceSelect: declareSelection(
        ['InService', true, 'Intervention_EquipmentStatus_InService', 'successColor'],
        ['NotInService', false, 'Intervention_EquipmentStatus_NotInService', 'cautionColor'],
      ),
      typeSelect: declareSelection(
        ['Equipment', 'equipment', 'Intervention_EquipmentType_Equipment'],
        ['Place', 'place', 'Intervention_EquipmentType_Place'],
      ),
    },
  },
  {
    modelName: MODEL.Intervention,
    fields: {
      statusSelect: declareSelection(
        ['Planned', 20, 'Intervention_Status_Planned', 'plannedColor'],
        ['Started', 30, 'Intervention_Status_Started', 'progressColor'],
        ['Suspended', 40, 'Intervention_Status_Suspended', 'cautionColor'],
        ['Finished', 50, 'Intervention_Status_Finished', 'successColor'],
      ),
    },
  },
  {
    modelName: MODEL.InterventionQuestion,
    fields: {
      // How a question stands is worked out on the phone; the server knows no such field.
      statusSelect: declareSelection(
        ['Answered', 1, undefined, 'successColor'],
        ['Required', 2, 'Intervention_QuestionRequired', 'importantColor'],
        ['Info', 3, undefined, 'infoColor'],
        ['Conditional', 4, 'Intervention_QuestionConditional', 'plannedColor'],
        ['Default', 5, undefined, 'secondaryColor'],
        ['Hidden', 6],
      ),
      advancedMonitoringAnswer: declareSelection(
        ['Home', 'home', 'Intervention_AdvancedMonitoringAnswerHome'],
        ['Office', 'office', 'Intervention_AdvancedMonitoringAnswerOffice'],
        [
          'PreviousIntervention',
          'previous',
          'Intervention_AdvancedMonitoringAnswerPreviousIntervention',
        ],
        ['NextIntervention', 'next', 'Intervention_AdvancedMonitoringAnswerNextIntervention'],
      ),
      answerTypeSelect: declareSelection(
        ['AdvancedMonitoring', 'advancedMonitoring'],
        ['CheckBox', 'checkbox'],
        ['Date', 'date'],
        ['Indication', 'indication'],
        ['Measure', 'measure'],
        ['Picture', 'picture'],
        ['Signature', 'signature'],
        ['Text', 'text'],
        ['ValueList', 'list'],
      ),
    },
  },
] as const satisfies readonly TypeObject[];

/**
 * Adds these selections to the core's table of types. This is how ValueName<'Intervention'>
 * accepts 'Planned' and refuses a misspelt status when the code is compiled.
 */
declare module '@yav/core' {
  interface SelectionTable extends SelectionsOf<typeof intervention_typeObjects> {}
}
