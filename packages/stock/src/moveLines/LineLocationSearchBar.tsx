import type { ComponentProps } from 'react';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { useAreLineLocationsKept } from './useAreLineLocationsKept';

/** Where a line's goods come from or go to, if the server keeps that for each line. */
export const LineLocationSearchBar = (props: ComponentProps<typeof StockLocationSearchBar>) =>
  useAreLineLocationsKept() ? <StockLocationSearchBar {...props} /> : null;
