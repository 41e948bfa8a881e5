/**
 * Maps each list's key, as searches give it in `fieldKey` or `sortKey`, to the fields that order
 * its records, the weightiest first.
 */
export const manufacturing_sortFields: Record<string, string[]> = {
  manufacturing_manufacturingOrder: [
    'statusSelect',
    '-realStartDateT',
    'plannedStartDateT',
    'manufOrderSeq',
  ],
  manufacturing_operationOrder: ['manufOrder.manufOrderSeq', 'statusSelect', 'priority'],
  manufacturing_operationOrderPlanning: [
    'plannedStartDateT',
    'manufOrder.manufOrderSeq',
    'statusSelect',
  ],
  manufacturing_productionFile: ['sequence'],
};
