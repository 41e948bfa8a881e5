/*
 * Hands three more figures to the details screen of the stock package, which does the drawing.
 * Their values come from the `productIndicators` state, and a press on one opens the list of lines
 * behind it.
 */
import { type ScreenProps, useNavigation, useSelector } from '@yav/core';
import {
  type StockIndicatorEntry,
  ProductStockDetailsScreen as StockProductStockDetailsScreen,
} from '@yav/stock';
import { useMemo } from 'react';
import { ProductIndicator } from './ProductIndicator';

const { BuildingQty, ConsumedMOQty, MissingMOQty } = ProductIndicator.type;

/**
 * `field` is the property to read from the state's figures, and `type` is what the list of lines
 * is searched by.
 */
const FIGURES = [
  { type: BuildingQty, titleKey: 'Stock_BuildingQty', field: 'buildingQty' },
  { type: ConsumedMOQty, titleKey: 'Stock_ConsumedMOQty', field: 'consumeManufOrderQty' },
  { type: MissingMOQty, titleKey: 'Stock_MissingMOQty', field: 'missingManufOrderQty' },
] as const;

/** The stock of a product, with what manufacturing makes and needs of it. */
export function ProductStockDetailsScreen({ route }: ScreenProps<'ProductStockDetailsScreen'>) {
  const { navigate } = useNavigation();
  const productId = route.params.product.id;
  const figures = useSelector((state) => state.productIndicators.productIndicators);

  // The state can hold the figures of another product. With figures of product 3 and a screen for
  // product 5, the ids differ and the three values are null.
  const entries = useMemo(
    () =>
      FIGURES.map(
        ({ type, titleKey, field }): StockIndicatorEntry => ({
          titleKey,
          value: figures?.id === productId ? figures[field] : null,
          onPress: () => navigate('ProductManufacturingIndicatorDetails', { type, productId }),
        }),
      ),
    [figures, productId, navigate],
  );
  return <StockProductStockDetailsScreen route={route} addtionalIndicators={entries} />;
}
