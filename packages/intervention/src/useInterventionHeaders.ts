/*
 * Joins the equipment form's header tools and the intervention actions in one hook.
 */
import { useInterventionActions } from './details/useInterventionActions';
import { useEquipmentFormActions } from './useEquipmentFormActions';

export function useInterventionHeaders() {
  useEquipmentFormActions();
  useInterventionActions();
}
