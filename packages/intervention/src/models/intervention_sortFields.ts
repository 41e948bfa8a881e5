/**
 * Gives the sort fields for each kind of record; a leading minus sorts downwards, so the active
 * intervention is the one updated last.
 */
export const intervention_sortFields: Record<string, string[]> = {
  intervention_intervention: ['planifStartDateTime'],
  intervention_activeIntervention: ['-updatedOn'],
  intervention_contract: ['name'],
  intervention_equipment: ['sequence'],
  intervention_equipmentFamily: ['name'],
  intervention_equipmentLine: ['product.name'],
  intervention_question: ['interventionRange.orderSeq', 'orderSeq'],
  intervention_interventionNote: ['-createdOn'],
};
