import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FieldFrame } from './FieldFrame';
import { Increment, type IncrementProps } from './Increment';

type FormIncrementInputProps = Omit<
  IncrementProps,
  | 'value'
  | 'onValueChange'
  | 'readonly'
  | 'onFocus'
  | 'onBlur'
  | 'style'
  | 'inputStyle'
  | 'buttonStyle'
> & {
  title?: string;
  defaultValue?: number | string | null;
  onChange: (value: number) => void;
  required?: boolean;
  readOnly?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const FormIncrementInput = ({
  title = '',
  defaultValue,
  onChange,
  required = false,
  readOnly = false,
  style,
  ...incrementProps
}: FormIncrementInputProps) => {
  const [isFocused, setIsFocused] = useState(false);

  return (
    <FieldFrame
      title={title}
      isError={required && defaultValue == null}
      isFocused={isFocused}
      style={style}
      boxStyle={styles.box}
    >
      <Increment
        accessibilityLabel={title}
        {...incrementProps}
        value={defaultValue}
        onValueChange={onChange}
        readonly={readOnly}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.increment}
        inputStyle={styles.input}
        buttonStyle={styles.button}
      />
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  box: { height: 40, justifyContent: 'center' },
  increment: { width: '100%', justifyContent: 'space-between' },
  // The field has a frame already.
  button: { borderWidth: 0, elevation: 0, shadowOpacity: 0 },
  input: { flex: 1, maxWidth: '100%', borderBottomWidth: 0, fontSize: 15 },
});
