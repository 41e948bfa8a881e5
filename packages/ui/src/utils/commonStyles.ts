import { StyleSheet } from 'react-native';
import type { ThemeColors } from '../theme/ThemeColors';

const buildStyles = (Colors: ThemeColors, error: boolean) =>
  StyleSheet.create({
    filter: {
      backgroundColor: Colors.backgroundColor,
      borderRadius: 7,
      elevation: 2,
      shadowColor: Colors.secondaryColor.background,
      shadowOpacity: 0.5,
      shadowOffset: { width: 0, height: 0 },
    },
    filterAlign: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
    filterSize: { width: '90%', height: 40 },
    button: {
      flexDirection: 'row',
      justifyContent: 'center',
      alignItems: 'center',
      borderRadius: 7,
      borderWidth: 2,
      height: 50,
      minHeight: 40,
    },
    inputFocused: {
      borderWidth: 1,
      borderColor: error ? Colors.errorColor.background : Colors.primaryColor.background,
      elevation: 2,
      shadowColor: Colors.primaryColor.background,
      shadowOpacity: 0.25,
      shadowRadius: 5,
      shadowOffset: { width: 0, height: 0 },
    },
  });

type CommonStyles = ReturnType<typeof buildStyles>;

const built = new WeakMap<ThemeColors, { usual?: CommonStyles; error?: CommonStyles }>();

/** The look that fields, pickers and buttons share. Built once for a theme: callers ask at each draw. */
export function getCommonStyles(Colors: ThemeColors, error = false): CommonStyles {
  const ofTheme = built.get(Colors) ?? {};
  built.set(Colors, ofTheme);
  const kind = error ? 'error' : 'usual';
  ofTheme[kind] ??= buildStyles(Colors, error);
  return ofTheme[kind];
}

const MIN_TOUCH_SIZE = 44;

/** How far a small control has to answer touches around itself to be hit by a thumb. */
export const getTouchSlop = (size: number): number => Math.max(0, (MIN_TOUCH_SIZE - size) / 2);
