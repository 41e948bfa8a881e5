/** Whose equipment the tab of an intervention shows: what is linked to it, or all of the customer. */
export const EquipmentType = {
  mode: { intervention: 'intervention', client: 'client' },
} as const;

export type EquipmentMode = (typeof EquipmentType.mode)[keyof typeof EquipmentType.mode];
