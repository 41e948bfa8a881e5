function toRgb(hex: string): number[] {
  return [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16));
}

/** The components of "#RRGGBB" as an rgba colour text takes them. */
export function hexToRgb(hex: string): string {
  return toRgb(hex).join(', ');
}

/** The opaque colour that a half-transparent one gives on a ground. */
export function blendColors(hex: string, ground: string, opacity: number): string {
  const below = toRgb(ground);
  const mixed = toRgb(hex).map((part, i) => Math.round(part * opacity + below[i]! * (1 - opacity)));
  return `#${mixed.map((part) => part.toString(16).padStart(2, '0')).join('')}`.toUpperCase();
}

function getLuminance(hex: string): number {
  const [red, green, blue] = toRgb(hex).map((part) => {
    const share = part / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
}

/** From 1 (the same) to 21 (black on white). */
export function getContrast(hex: string, ground: string): number {
  const [dark, light] = [getLuminance(hex), getLuminance(ground)].sort((a, b) => a - b);
  return (light! + 0.05) / (dark! + 0.05);
}

const READABLE_CONTRAST = 4.5;

export const isReadable = (hex: string, ground: string): boolean =>
  !(getContrast(hex, ground) < READABLE_CONTRAST);

/** The colour wanted for a text, or black or white where it couldn't be read on the ground. */
export function getReadableColor(wanted: string, ground: string): string {
  if (isReadable(wanted, ground)) {
    return wanted;
  }
  return getContrast('#000000', ground) >= getContrast('#FFFFFF', ground) ? '#000000' : '#FFFFFF';
}
