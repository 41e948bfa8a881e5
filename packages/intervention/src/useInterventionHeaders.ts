import { useEquipmentFormActions } from './useEquipmentFormActions';

export function useInterventionHeaders() {
  useEquipmentFormActions();
}
