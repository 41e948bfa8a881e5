import type { Color, ThemeColors } from '@yav/ui';

/** Something that the server's checks have found about a record. */
export type AnomalyCheck = { checkType: string; message: string };

const KINDS: Record<string, { rank: number; color: 'errorColor' | 'cautionColor' | 'infoColor' }> =
  {
    error: { rank: 0, color: 'errorColor' },
    alert: { rank: 1, color: 'cautionColor' },
    info: { rank: 2, color: 'infoColor' },
  };

const kindOf = (checkType?: string) => KINDS[String(checkType).toLowerCase()] ?? KINDS.info;

export const Anomaly = {
  /** The gravest first. */
  sortType: (checks: AnomalyCheck[]): AnomalyCheck[] =>
    [...checks].sort(
      (first, second) => kindOf(first.checkType).rank - kindOf(second.checkType).rank,
    ),

  getTypeColor: (checkType: string, colors: ThemeColors): Color => colors[kindOf(checkType).color],
};
