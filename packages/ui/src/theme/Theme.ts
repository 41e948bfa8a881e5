/*
 * Pairs a full set of colours with the key by which the theme is picked.
 */
import type { ThemeColors } from './ThemeColors';

export type Theme = { key: string; name: string; colors: ThemeColors };
