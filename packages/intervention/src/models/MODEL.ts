/** Class names of the server's models that the intervention module reads and writes. */
export const MODEL = {
  Contract: 'com.zolvec.apps.contract.db.Contract',
  Equipment: 'com.zolvec.apps.intervention.db.Equipment',
  EquipmentFamily: 'com.zolvec.apps.intervention.db.EquipmentFamily',
  EquipmentLine: 'com.zolvec.apps.intervention.db.EquipmentLine',
  Intervention: 'com.zolvec.apps.intervention.db.Intervention',
  InterventionNote: 'com.zolvec.apps.intervention.db.InterventionNote',
  InterventionNoteType: 'com.zolvec.apps.intervention.db.InterventionNoteType',
  InterventionQuestion: 'com.zolvec.apps.intervention.db.InterventionQuestion',
  InterventionRange: 'com.zolvec.apps.intervention.db.InterventionRange',
  Partner: 'com.zolvec.apps.base.db.Partner',
  Picture: 'com.zolvec.apps.intervention.db.Picture',
} as const;
