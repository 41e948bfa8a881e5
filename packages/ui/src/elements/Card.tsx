/*
 * Draws a themed panel around its children and hands them `raise` through a context. `useRaisable`
 * supplies both that and the style that goes with it, so what the children do with `raise`
 * concerns this very card. The raised style comes last and wins over the caller's `style`.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { RaiseContext, useRaisable } from '../config/RaiseContext';
import { rememberForTheme } from '../theme/rememberForTheme';
import { useThemeColor } from '../theme/useThemeColor';

type CardProps = ViewProps;

export function Card({ style, ...props }: CardProps) {
  const styles = getCardStyles(useThemeColor());
  const { raise, style: raisedStyle } = useRaisable();
  return (
    <RaiseContext.Provider value={raise}>
      <View {...props} style={[styles.container, style, raisedStyle]} />
    </RaiseContext.Provider>
  );
}

export const getCardStyles = rememberForTheme((Colors) =>
  StyleSheet.create({
    container: {
      backgroundColor: Colors.backgroundColor,
      borderRadius: 14,
      elevation: 3,
      shadowColor: Colors.secondaryColor.background,
      shadowOpacity: 0.5,
      shadowRadius: 4,
      shadowOffset: { width: 0, height: 1 },
      paddingVertical: 16,
      paddingLeft: 24,
      paddingRight: 32,
    },
  }),
);
