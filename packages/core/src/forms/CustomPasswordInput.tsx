import { Text } from '@yav/ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PasswordInput } from './PasswordInput';

type CustomPasswordInputProps = {
  style?: StyleProp<ViewStyle>;
  title?: string;
  defaultValue?: string | null;
  onChange: (password: string | null) => void;
  required?: boolean;
  readonly?: boolean;
};

/** A password among the fields of a form. */
export function CustomPasswordInput({
  style,
  title,
  defaultValue,
  onChange,
  required = false,
  readonly = false,
}: CustomPasswordInputProps) {
  return (
    <View style={style}>
      <Text style={styles.title}>{title}</Text>
      <PasswordInput
        value={defaultValue}
        onChange={onChange}
        readOnly={readonly}
        showRequiredFields={required}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginLeft: 10 },
  input: { width: '100%', height: 40, minHeight: 40 },
});
