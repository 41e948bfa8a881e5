/*
 * Sums up a correction with the location's name as its title and its status as a badge labelled
 * from the status selection.
 */
import { RecordSummary, useTypes } from '@yav/core';

type StockCorrectionHeaderProps = { stockLocation?: { name?: string } | null; status?: number };

export function StockCorrectionHeader({ stockLocation, status }: StockCorrectionHeaderProps) {
  const { StockCorrection } = useTypes();
  return (
    <RecordSummary
      title={stockLocation?.name}
      badges={[{ selection: StockCorrection?.statusSelect, value: status }]}
    />
  );
}
