/*
 * Holds what the pickers share: a container with a title, and the border style of the field inside
 * it. The container carries the dropdown's ref, against which outside touches are judged, so the
 * list has to be rendered among its children. It isn't collapsable, because Android could
 * otherwise drop the native view behind that ref.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../elements/Text';
import type { ThemeColors } from '../theme/ThemeColors';
import { getCommonStyles } from '../utils/commonStyles';
import { checkNullString } from '../utils/texts';
import type { useDropdown } from './useDropdown';

type Dropdown = Pick<ReturnType<typeof useDropdown>, 'wrapperRef' | 'isOpen' | 'raisedStyle'>;

type PickerFrameProps = {
  dropdown: Dropdown;
  title?: string;
  styleTxt?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A field that opens a list below itself, with its title. */
export const PickerFrame = ({ dropdown, title, styleTxt, style, children }: PickerFrameProps) => (
  <View
    ref={dropdown.wrapperRef}
    collapsable={false}
    style={[styles.container, dropdown.raisedStyle, style]}
  >
    {!checkNullString(title) && <Text style={[styles.title, styleTxt]}>{title}</Text>}
    {children}
  </View>
);

/**
 * The order matters, as later entries win: the focused look of an open field lies over the plain
 * border. A closed field puts false there, which React Native skips.
 */
export const getPickerFieldStyle = (
  colors: ThemeColors,
  { isOpen }: Dropdown,
  isError: boolean,
): StyleProp<ViewStyle> => [
  styles.field,
  { borderColor: (isError ? colors.errorColor : colors.secondaryColor).background },
  isOpen && getCommonStyles(colors, isError).inputFocused,
];

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center', marginVertical: 4 },
  title: { marginLeft: 8, marginBottom: 4 },
  field: { width: '100%', borderWidth: 1 },
});
