import { Icon, IconInput, Text, useThemeColor } from '@yav/ui';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString } from '../values/texts';

export type SessionTextInputProps = {
  value?: string | null;
  onChange?: (value: string | null) => void;
  readOnly?: boolean;
  onSelection?: () => void;
  onEndFocus?: () => void;
  /** Outlines the input: in the error colour while it is blank. */
  showRequiredFields?: boolean;
  hidden?: boolean;
  style?: StyleProp<ViewStyle>;
};

type OwnProps = {
  iconName: string;
  placeholder: TextKey;
  required?: boolean;
  showReadOnlyAsLabel?: boolean;
  secureTextEntry?: boolean;
  rightIcon?: ReactNode;
};

/** What the inputs of a connection session have in common. */
export function SessionTextInput({
  value,
  onChange,
  readOnly = false,
  onSelection,
  onEndFocus,
  showRequiredFields = false,
  hidden = false,
  style,
  iconName,
  placeholder,
  required = true,
  showReadOnlyAsLabel = false,
  secureTextEntry,
  rightIcon,
}: SessionTextInputProps & OwnProps) {
  const { errorColor, primaryColor } = useThemeColor();
  const I18n = useTranslator();
  if (hidden) return null;

  if (readOnly && showReadOnlyAsLabel) {
    return (
      <View style={[styles.label, style]}>
        <Icon name={iconName} size={20} />
        <Text style={styles.labelText}>{value}</Text>
      </View>
    );
  }

  const outline = checkNullString(value) ? errorColor.background : primaryColor.background;
  return (
    <IconInput
      value={value ?? undefined}
      onChange={onChange}
      readOnly={readOnly}
      required={required}
      placeholder={I18n.t(placeholder)}
      secureTextEntry={secureTextEntry}
      // A keyboard would put its own words into addresses and names, and learn a password that is shown.
      autoCorrect={false}
      // The setting that hides the keyboard lies behind the login.
      needsKeyboard
      onSelection={onSelection}
      onEndFocus={onEndFocus}
      leftIconsList={[<Icon key="left" name={iconName} size={17} style={styles.icon} />]}
      rightIconsList={rightIcon ? [rightIcon] : []}
      style={[styles.input, showRequiredFields && { borderColor: outline }, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: { width: '100%', minHeight: 48 },
  icon: { marginRight: 8 },
  label: { flexDirection: 'row', alignItems: 'center', minHeight: 40, width: '100%' },
  labelText: { flexShrink: 1, marginLeft: 12 },
});
