/** "8.2.5" gives 8002005, so that versions compare as numbers. */
export function formatVersionString(value: unknown): number | null {
  if (typeof value !== 'string') return null;

  const pieces = value.split('.');
  // parseInt keeps leading digits, so "5-rc" counts as 5.
  const numbers = pieces.map((piece) => Number.parseInt(piece, 10));
  const firstWord = numbers.findIndex(Number.isNaN);
  const groups = (firstWord < 0 ? numbers : numbers.slice(0, firstWord)).map((group) =>
    String(group).padStart(3, '0'),
  );
  // "8.2" lacks one group and gets "000" at its end: 8002000, the same as "8.2.0".
  const missingGroups = Math.max(0, 3 - pieces.length);
  return Number(groups.join('') + '000'.repeat(missingGroups));
}
