/*
 * Makes, for a kind, the hook that gives a list its way to open a line: it navigates to the
 * details with the order's id and the line.
 */
import { uncheckedScreen, useNavigation } from '@yav/core';
import { useMemo } from 'react';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import type { ProdProductLine } from './ProdProductLine';
import type { ProductKind } from './ProductKind';

export const createLineOpening =
  ({ screens, lineName }: ProductKind) =>
  ({ id: manufOrderId }: ManufOrderRecord) => {
    const { navigate } = useNavigation();
    return useMemo(
      () => ({
        // The line goes under the name that the kind's screen reads, such as producedProdProduct
        // for a produced one.
        openRecord: (line: ProdProductLine) =>
          navigate(uncheckedScreen(screens.details), { manufOrderId, [lineName]: line }),
      }),
      [navigate, manufOrderId],
    );
  };
