/*
 * Drives the theme state through the hook that components read it with, and checks the built-in
 * themes for contrast. Each provider test mounts a provider of its own, so a theme picked in one
 * doesn't carry over to the next. A change replaces the state object, which is why the tests read
 * result.current anew after each act.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getContrast, getReadableColor } from '../utils/colors';
import type { Color } from './Color';
import { ThemeProvider, type ThemeProviderProps } from './ThemeProvider';
import { colorBlindTheme, lightTheme, purpleTheme } from './themes';
import { useTheme } from './useTheme';

const renderTheme = (props: ThemeProviderProps = {}) =>
  renderHook(useTheme, {
    wrapper: ({ children }) => <ThemeProvider {...props}>{children}</ThemeProvider>,
  });

describe('ThemeProvider', () => {
  it('starts purple, offers two themes and ignores keys that it lacks', async () => {
    const { result } = await renderTheme();
    expect(result.current.activeTheme).toEqual(purpleTheme);
    expect(result.current.themes).toEqual([lightTheme, purpleTheme]);
    await act(() => result.current.changeTheme('colorBlind'));
    expect(result.current.activeTheme.key).toBe('purple');
  });

  it('leaves the colour-blind mode for the purple theme', async () => {
    const { result } = await renderTheme();
    // Light is picked first so that the last check can tell the purple theme from a return to the
    // theme before.
    await act(() => result.current.changeTheme('light'));
    await act(() => result.current.activateColorBlind());
    expect(result.current).toMatchObject({ isColorBlind: true, activeTheme: colorBlindTheme });
    await act(() => result.current.desactivateColorBlind());
    expect(result.current).toMatchObject({ isColorBlind: false, activeTheme: purpleTheme });
  });

  it('keeps the configured colours in every theme and out of the built-in ones', async () => {
    const primaryColor = {
      background: '#111111',
      background_light: '#222222',
      foreground: '#FFFFFF',
    };
    const { result } = await renderTheme({ themeColorsConfig: { primaryColor } });
    for (const key of ['purple', 'light']) {
      await act(() => result.current.changeTheme(key));
      expect(result.current.activeTheme.colors.primaryColor).toEqual(primaryColor);
    }
    await act(() => result.current.activateColorBlind());
    expect(result.current.activeTheme.colors.primaryColor).toEqual(primaryColor);
    // The configured colours go over copies, so the shared constant has to keep its own.
    expect(purpleTheme.colors.primaryColor.background).toBe('#6C67FA');
  });
});

it.each([lightTheme, purpleTheme, colorBlindTheme])('$name: texts can be read', ({ colors }) => {
  // A stricter bar than the 4.5 of isReadable, on a scale that ends at 21.
  expect(getContrast(colors.text, colors.backgroundColor)).toBeGreaterThan(7);
  expect(getContrast(colors.text, colors.screenBackgroundColor)).toBeGreaterThan(7);
  const entries = Object.values(colors).filter(
    (entry): entry is Color => typeof entry !== 'string',
  );
  // ThemeColors has 34 entries that aren't plain strings. Without this check the loop below would
  // also pass on an empty list.
  expect(entries).toHaveLength(34);
  for (const { background, background_light, foreground } of entries) {
    for (const ground of [background, background_light]) {
      // Where the foreground falls short, black or white takes its place; the better of the two
      // gives at least about 4.58 on any ground.
      expect(getContrast(getReadableColor(foreground, ground), ground)).toBeGreaterThanOrEqual(4.5);
    }
  }
});
