import { useTranslator } from '@yav/core';
import { Badge, useThemeColor } from '@yav/ui';
import { type TaxModeKind, useTaxModeIndicator } from './useTaxModeIndicator';

type TaxModeBadgeProps = {
  /** The price holds all taxes. */
  inAti?: boolean | null;
  type?: TaxModeKind;
};

/** Stands beside a price that is not what the company usually states: with taxes, or without. */
export function TaxModeBadge({ inAti, type }: TaxModeBadgeProps) {
  const { t } = useTranslator();
  const { infoColor } = useThemeColor();
  if (!useTaxModeIndicator(inAti, type)) return null;
  return <Badge title={t(inAti ? 'Sale_ATI' : 'Sale_WT')} color={infoColor} />;
}
