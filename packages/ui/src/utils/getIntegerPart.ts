export function getIntegerPart(value: number): number {
  return Math.floor(value);
}
