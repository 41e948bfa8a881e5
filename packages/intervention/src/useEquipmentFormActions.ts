/** The header tools of an equipment's form. */
export function useEquipmentFormActions() {}
