/*
 * Defines the fonts of a writing theme, the default set, and how an app's own styles are laid over
 * a set.
 */
import { deepCopy } from '../utils/lists';

export type WritingStyle = {
  fontSize: number;
  fontWeight: 'bold' | 'normal';
  fontStyle: 'normal' | 'italic';
};

export type WritingStyles = {
  defaultSize: number;
  title: WritingStyle;
  subTitle: WritingStyle;
  textImportant: WritingStyle;
  textDetails: WritingStyle;
};

export type WritingTheme = { key: string; name: string; style: WritingStyles };

export const writingDefaultTheme: WritingTheme = {
  key: 'default',
  name: 'Default',
  style: {
    defaultSize: 16,
    title: { fontSize: 18, fontWeight: 'bold', fontStyle: 'normal' },
    subTitle: { fontSize: 16, fontWeight: 'normal', fontStyle: 'normal' },
    textImportant: { fontSize: 16, fontWeight: 'bold', fontStyle: 'normal' },
    textDetails: { fontSize: 16, fontWeight: 'normal', fontStyle: 'italic' },
  },
};

export function getActiveWritingTheme(
  theme: WritingTheme,
  writingStylesConfig?: Partial<WritingStyles>,
): WritingTheme {
  const copy = deepCopy(theme);
  // Replaces whole entries, not single fields, so a configured title has to bring its size, weight
  // and style. With { defaultSize: 20 } the title stays at 18. The copy above keeps the shared
  // default theme unchanged.
  Object.assign(copy.style, writingStylesConfig);
  return copy;
}
