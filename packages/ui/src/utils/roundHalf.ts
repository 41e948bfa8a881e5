/**
 * Rounds to the nearest multiple of 0.5: 2.2 gives 2, 2.25 gives 2.5.
 */
export function roundHalf(value: number): number {
  return Math.round(value * 2) / 2;
}
