/** To the nearest whole number; exactly one half goes down. */
export function roundInteger(value: number): number {
  const integer = Math.floor(value);
  return value <= integer + 0.5 ? integer : integer + 1;
}
