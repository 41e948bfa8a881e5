/** What a typed text is matched against. */
export const manufacturing_searchFields: Record<string, string[]> = {
  manufacturing_machine: ['name'],
  manufacturing_manufacturingOrder: ['manufOrderSeq'],
  manufacturing_operationOrder: ['manufOrder.manufOrderSeq'],
  manufacturing_workCenter: ['name'],
  manufacturing_prodProduct: ['product.fullName'],
};
