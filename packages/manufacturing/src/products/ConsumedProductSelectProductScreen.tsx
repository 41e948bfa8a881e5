/*
 * Binds the shared product search to the consumed kind, with the order taken from the route.
 */
import type { ScreenProps } from '@yav/core';
import { CONSUMED } from './ProductKind';
import { SelectLineProduct } from './SelectProduct';

export const ConsumedProductSelectProductScreen = ({
  route: { params },
}: ScreenProps<'ConsumedProductSelectProductScreen'>) => (
  <SelectLineProduct kind={CONSUMED} manufOrder={params.manufOrder} />
);
