export function toRgb(hex: string): number[] {
  return [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16));
}

/** The components of "#RRGGBB" as an rgba colour text takes them. */
export function hexToRgb(hex: string): string {
  return toRgb(hex).join(', ');
}
