/*
 * Draws one choice as a pressable row with a round mark and a title. It keeps no state: the caller
 * decides through `selected` whether it is on and has to change that in answer to `onPress`. A
 * selected row shows a dot in its mark and a frame around the whole.
 */
import { useMemo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ThemeColors } from '../theme/ThemeColors';
import { useThemeColor } from '../theme/useThemeColor';
import { Text } from './Text';

type RadioButtonProps = {
  selected?: boolean;
  /**
   * Also the accessible name of the row.
   */
  title?: string;
  onPress?: () => void;
  /**
   * The diameter of the mark; the dot's size and both radii follow from it.
   */
  size?: number;
  /**
   * Stops presses, greys the title and reports the row as disabled, but a selected one keeps its
   * dot and frame.
   */
  readonly?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function RadioButton({
  selected = false,
  title,
  onPress,
  size = 20,
  readonly = false,
  style,
}: RadioButtonProps) {
  const Colors = useThemeColor();
  const styles = useMemo(() => getStyles(Colors, size), [Colors, size]);
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: selected, disabled: readonly }}
      accessibilityLabel={title}
      disabled={readonly}
      onPress={onPress}
      style={[styles.container, selected && styles.selected, style]}
    >
      <View style={styles.mark}>{selected && <View style={styles.dot} />}</View>
      <Text
        textColor={readonly ? Colors.secondaryColor.background : Colors.text}
        style={styles.title}
      >
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * At a size of 20 the mark has a radius of 10, and the dot is 14 wide with a radius of 7, so both
 * are round. The border is there from the start, only transparent: selecting a row colours it
 * without shifting what lies inside. Side by side, rows share the width equally because of the
 * zero basis, but none gets narrower than 100.
 */
const getStyles = (Colors: ThemeColors, size: number) =>
  StyleSheet.create({
    container: {
      // Not `flex`: on a phone nothing would give a column of them its height back.
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: 0,
      flexDirection: 'row',
      alignItems: 'center',
      minWidth: 100,
      minHeight: 44,
      paddingHorizontal: 8,
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: 7,
    },
    selected: {
      backgroundColor: Colors.backgroundColor,
      borderColor: Colors.secondaryColor.background,
      elevation: 2,
      shadowColor: Colors.secondaryColor.background,
      shadowOpacity: 0.5,
      shadowRadius: 2,
      shadowOffset: { width: 0, height: 0 },
    },
    mark: {
      width: size,
      height: size,
      borderRadius: size / 2,
      borderWidth: 1,
      borderColor: Colors.secondaryColor.background,
      backgroundColor: Colors.backgroundColor,
      justifyContent: 'center',
      alignItems: 'center',
    },
    dot: {
      width: size * 0.7,
      height: size * 0.7,
      borderRadius: size * 0.35,
      backgroundColor: Colors.primaryColor.background,
    },
    title: { flexShrink: 1, marginLeft: 8 },
  });
