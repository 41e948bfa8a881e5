/*
 * Gives the nearest provider's theme state, or the context's default without one.
 */
import { useContext } from 'react';
import { ThemeContext, type ThemeState } from './ThemeProvider';

export function useTheme(): ThemeState {
  return useContext(ThemeContext);
}
