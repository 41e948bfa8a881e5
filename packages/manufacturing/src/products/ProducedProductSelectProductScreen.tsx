/*
 * Binds the shared product search to the produced kind, with the order taken from the route.
 */
import type { ScreenProps } from '@yav/core';
import { PRODUCED } from './ProductKind';
import { SelectLineProduct } from './SelectProduct';

export const ProducedProductSelectProductScreen = ({
  route: { params },
}: ScreenProps<'ProducedProductSelectProductScreen'>) => (
  <SelectLineProduct kind={PRODUCED} manufOrder={params.manufOrder} />
);
