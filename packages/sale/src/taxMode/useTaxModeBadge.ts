import { useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { type TaxModeKind, useTaxModeIndicator } from './useTaxModeIndicator';

/** What the badge says beside a price; nothing where the price is as usual. */
export function useTaxModeBadge(inAti?: boolean | null, kind?: TaxModeKind) {
  const { t } = useTranslator();
  const { infoColor } = useThemeColor();
  const isShown = useTaxModeIndicator(inAti, kind);
  return { title: isShown ? t(inAti ? 'Sale_ATI' : 'Sale_WT') : null, color: infoColor };
}
