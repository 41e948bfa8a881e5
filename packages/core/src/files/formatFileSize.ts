/**
 * Writes a byte count without its sign, in steps of 1000 and with two decimals.
 */
const UNITS = ['octets', 'ko', 'Mo', 'Go', 'To'];

export function formatFileSize(byteCount: number): string {
  const size = Math.abs(byteCount);
  let power = 0;
  // The first condition stops at the last unit, so 1000 ** 5 becomes 1000.00 To.
  while (power < UNITS.length - 1 && size >= 1000 ** (power + 1)) power++;
  return `${(size / 1000 ** power).toFixed(2)} ${UNITS[power]}`;
}
