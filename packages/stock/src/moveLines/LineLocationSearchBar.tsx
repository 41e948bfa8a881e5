import { useSelector } from '@yav/core';
import type { ComponentProps } from 'react';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';

/** Where a line's goods come from or go to, if the server keeps that for each line. */
export function LineLocationSearchBar(props: ComponentProps<typeof StockLocationSearchBar>) {
  const isKept = useSelector(
    ({ appConfig }) => appConfig.stock?.isManageStockLocationOnStockMoveLine === true,
  );
  return isKept ? <StockLocationSearchBar {...props} /> : null;
}
