import type { TextKey } from '@yav/core';
import type { Quantity } from './ProductStockIndicators';

/** A figure of a product's stock, drawn as a tile. */
export type StockIndicatorEntry = {
  titleKey: TextKey;
  /** Without one there is no tile; one of 0 can't be pressed. */
  value?: Quantity;
  /** The tile is drawn if this is true or absent. */
  condition?: boolean | null;
  onPress: () => void;
};
