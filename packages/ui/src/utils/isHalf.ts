export function isHalf(value: number): boolean {
  return value - Math.floor(value) > 0;
}
