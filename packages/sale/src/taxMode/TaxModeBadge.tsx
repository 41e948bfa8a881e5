import { Badge } from '@yav/ui';
import { useTaxModeBadge } from './useTaxModeBadge';
import type { TaxModeKind } from './useTaxModeIndicator';

type TaxModeBadgeProps = {
  /** The price holds all taxes. */
  inAti?: boolean | null;
  type?: TaxModeKind;
};

/** Stands beside a price that is not what the company usually states: with taxes, or without. */
export function TaxModeBadge({ inAti, type }: TaxModeBadgeProps) {
  const badge = useTaxModeBadge(inAti, type);
  return badge.title && <Badge {...badge} />;
}
