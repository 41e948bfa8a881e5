import { useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { useMemo } from 'react';
import { StockMoveLine } from './StockMoveLine';

export function useMoveLineStatusItems() {
  const translator = useTranslator();
  const colors = useThemeColor();
  return useMemo(
    () => StockMoveLine.getStockMoveLineStatusItems(translator, colors),
    [translator, colors],
  );
}
