export const quality_sortFields: Record<string, string[]> = {
  quality_controlEntry: ['-entryDateTime', '-createdOn'],
  quality_controlEntrySample: ['entrySampleNbr'],
  // The form goes through the lines in this order.
  quality_controlEntrySampleLine: ['controlEntrySample.id', 'controlPlanLine.id'],
};
