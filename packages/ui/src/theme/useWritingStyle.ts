/*
 * Gives the fonts of the active writing theme, or the default ones without a provider.
 */
import { useContext } from 'react';
import { WritingThemeContext } from './WritingThemeProvider';
import type { WritingStyles } from './writingThemes';

export function useWritingStyle(): WritingStyles {
  return useContext(WritingThemeContext).activeWritingTheme.style;
}
