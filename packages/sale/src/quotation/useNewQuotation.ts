import { addDecimals } from '@yav/ui';
import { useState } from 'react';
import type { SaleProductRecord } from '../products/SaleProductRecord';

/** What is to be ordered of a product: one line for each, with the product's id. */
export type QuotationCreationLine = {
  id: number;
  product: SaleProductRecord;
  qty: number;
  unit?: SaleProductRecord['unit'];
};

/** The product that is being added, or whose line is being edited. */
type ProductInHand = { product: SaleProductRecord; qty: number; isEditionMode: boolean };

/** The lines of a quotation that is being composed. */
export function useNewQuotation() {
  const [lines, setLines] = useState<QuotationCreationLine[]>([]);
  const [inHand, setInHand] = useState<ProductInHand | null>(null);

  /** An edited quantity replaces the line's; otherwise more of the same product adds to it. */
  const addProduct = () => {
    if (!inHand || inHand.qty === 0) return;
    const { product, qty, isEditionMode } = inHand;
    setLines((before) =>
      before.some(({ id }) => id === product.id)
        ? before.map((line) =>
            line.id === product.id
              ? { ...line, qty: isEditionMode ? qty : addDecimals(line.qty, qty) }
              : line,
          )
        : [...before, { id: product.id, product, qty, unit: product.unit }],
    );
    setInHand(null);
  };

  return {
    lines,
    inHand,
    addProduct,
    takeProduct: (product: SaleProductRecord | null) =>
      setInHand(product && { product, qty: 0, isEditionMode: false }),
    editLine: (lineId: unknown) => {
      const line = lines.find(({ id }) => id === lineId);
      if (line) setInHand({ product: line.product, qty: line.qty, isEditionMode: true });
    },
    setQty: (qty: number) => setInHand((current) => current && { ...current, qty }),
    cancelProduct: () => setInHand(null),
    keepLines: (keptIds: unknown[]) => {
      setLines((before) => before.filter(({ id }) => keptIds.includes(id)));
      // Saving the line under edit would bring it back.
      if (inHand?.isEditionMode && !keptIds.includes(inHand.product.id)) setInHand(null);
    },
  };
}
