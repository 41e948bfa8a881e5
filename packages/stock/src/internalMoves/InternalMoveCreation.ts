/** The steps of creating an internal move, in their order. */
export const InternalMoveCreation = {
  step: { fromStockLocation: 0, addLine: 1, validateLine: 2, toStockLocation: 3 },
} as const;
