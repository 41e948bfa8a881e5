import type { ComponentRef, Ref } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { FormInput } from '../inputs/FormInput';
import { IconInput } from '../inputs/IconInput';
import { useThemeColor } from '../theme/useThemeColor';
import { checkNullString } from '../utils/texts';

export type SearchBarProps = {
  inputRef?: Ref<ComponentRef<typeof TextInput>>;
  title?: string;
  valueTxt?: string | null;
  placeholder?: string;
  required?: boolean;
  readonly?: boolean;
  /** A record is chosen: its text can be cleared, not edited. */
  selected?: boolean;
  onChangeTxt?: (text: string | null) => void;
  onClearPress?: () => void;
  onSelection?: () => void;
  onEndFocus?: () => void;
  onScanPress?: () => void;
  /** The scan icon shows only in a colour. */
  scanIconColor?: string | null;
  onSearchPress?: () => void;
  disableSearchPress?: boolean;
  style?: StyleProp<ViewStyle>;
};

const ICON_SIZE = 20;

export function SearchBar({
  inputRef,
  title,
  valueTxt,
  placeholder,
  required = false,
  readonly = false,
  selected = false,
  onChangeTxt,
  onClearPress,
  onSelection,
  onEndFocus,
  onScanPress,
  scanIconColor = null,
  onSearchPress,
  disableSearchPress = false,
  style,
}: SearchBarProps) {
  const Colors = useThemeColor();
  const isBlank = checkNullString(valueTxt);

  if (readonly) {
    return (
      <FormInput title={title} defaultValue={valueTxt} readOnly style={[styles.container, style]} />
    );
  }

  const icons = [
    <Icon
      key="clear"
      name="x-lg"
      size={ICON_SIZE}
      color={Colors.secondaryColor_dark.background}
      visible={!isBlank}
      touchable
      onPress={onClearPress}
      style={styles.icon}
    />,
    <Icon
      key="search"
      name="search"
      size={ICON_SIZE}
      color={(disableSearchPress ? Colors.secondaryColor : Colors.secondaryColor_dark).background}
      touchable={!disableSearchPress}
      onPress={onSearchPress}
      style={styles.icon}
    />,
    <Icon
      key="scan"
      name="qr-code-scan"
      size={ICON_SIZE}
      color={scanIconColor ?? undefined}
      visible={!checkNullString(scanIconColor)}
      touchable
      onPress={onScanPress}
      style={styles.icon}
    />,
  ];

  return (
    <View style={[styles.container, style]}>
      {!checkNullString(title) && <Text style={styles.title}>{title}</Text>}
      <IconInput
        inputRef={inputRef}
        value={valueTxt ?? ''}
        placeholder={placeholder}
        required={required}
        readOnly={selected}
        onChange={(text) => onChangeTxt?.(text)}
        onSelection={onSelection}
        onEndFocus={onEndFocus}
        rightIconsList={icons}
        style={[styles.input, required && isBlank && { borderColor: Colors.errorColor.background }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%' },
  title: { marginLeft: 8, marginBottom: 4 },
  input: { width: '100%', minHeight: 40 },
  icon: { marginLeft: 12 },
});
