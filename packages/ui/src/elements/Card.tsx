import { useMemo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { RaiseContext, useRaisable } from '../config/RaiseContext';
import type { ThemeColors } from '../theme/ThemeColors';
import { useThemeColor } from '../theme/useThemeColor';

export type CardProps = ViewProps;

export function Card({ style, ...props }: CardProps) {
  const Colors = useThemeColor();
  const styles = useMemo(() => getStyles(Colors), [Colors]);
  const { raise, style: raisedStyle } = useRaisable();
  return (
    <RaiseContext.Provider value={raise}>
      <View {...props} style={[styles.container, style, raisedStyle]} />
    </RaiseContext.Provider>
  );
}

const getStyles = (Colors: ThemeColors) =>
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
  });
