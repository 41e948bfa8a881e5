/** The figures that manufacturing adds to a product's stock. Their numbers go on from the stock's. */
export const ProductIndicator = {
  type: { BuildingQty: 6, ConsumedMOQty: 7, MissingMOQty: 8 },
} as const;
