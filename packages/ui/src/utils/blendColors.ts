import { toRgb } from './hexToRgb';

/** The opaque colour that a half-transparent one gives on a ground. */
export function blendColors(hex: string, ground: string, opacity: number): string {
  const below = toRgb(ground);
  const mixed = toRgb(hex).map((part, i) => Math.round(part * opacity + below[i]! * (1 - opacity)));
  return `#${mixed.map((part) => part.toString(16).padStart(2, '0')).join('')}`.toUpperCase();
}
