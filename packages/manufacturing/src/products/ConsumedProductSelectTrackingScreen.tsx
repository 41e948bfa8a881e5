/*
 * Binds the shared tracking number search to the consumed kind, with the order and the product
 * from the route.
 */
import type { ScreenProps } from '@yav/core';
import { CONSUMED } from './ProductKind';
import { SelectLineTracking } from './SelectLineTracking';

export const ConsumedProductSelectTrackingScreen = ({
  route: { params },
}: ScreenProps<'ConsumedProductSelectTrackingScreen'>) => (
  <SelectLineTracking kind={CONSUMED} manufOrder={params.manufOrder} product={params.product} />
);
