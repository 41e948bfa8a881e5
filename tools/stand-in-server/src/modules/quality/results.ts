export const notControlled = 1;
export const compliant = 2;
export const notCompliant = 3;

/** What a measure must lie between; a characteristic without limits is judged by eye. */
export type Limits = { minimum?: number; maximum?: number };

/** The custom fields in which the inspector notes a sample's line. */
export type Findings = { measure?: number | string | null; look?: string | null };

const isMissing = (value: unknown): boolean => value == null || value === '';

export function lineResult({ minimum, maximum }: Limits, { measure, look }: Findings): number {
  if (minimum === undefined || maximum === undefined) {
    if (isMissing(look)) return notControlled;
    return look === 'good' ? compliant : notCompliant;
  }
  if (isMissing(measure)) return notControlled;
  const value = Number(measure);
  return value >= minimum && value <= maximum ? compliant : notCompliant;
}

/** A sample is done when all its lines are, and as good as its worst one. */
export function sampleResult(lines: number[]): number {
  if (lines.length === 0 || lines.includes(notControlled)) return notControlled;
  return lines.includes(notCompliant) ? notCompliant : compliant;
}
