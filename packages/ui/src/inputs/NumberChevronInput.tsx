import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  View,
  type ViewStyle,
} from 'react-native';
import { Input } from '../elements/Input';
import { selectText } from '../platform/selectText';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';
import { ChevronButton } from './ChevronButton';

export const INPUT_CHANGE_TYPE = { button: 0, keyboard: 1, limit: 2 } as const;

type InputChangeType = (typeof INPUT_CHANGE_TYPE)[keyof typeof INPUT_CHANGE_TYPE];

type Bounds = { minValue: number | null; maxValue: number | null };

type NumberChevronInputProps = Partial<Bounds> & {
  defaultValue?: number | null;
  stepSize?: number;
  onValueChange?: (value: number, changeType: InputChangeType) => void;
  onEndFocus?: () => void;
  required?: boolean;
  readonly?: boolean;
  inputRef?: Ref<TextInputInstance>;
  style?: StyleProp<ViewStyle>;
};

/** null when the text isn't a number. In a full field, the last digit typed replaces the others. */
const readKeyboard = (text: string, { minValue, maxValue }: Bounds) => {
  const isTooLong = maxValue != null && text.length > String(maxValue).length;
  const candidate = Number(isTooLong ? text.slice(-1) : text);
  if (Number.isNaN(Number(text)) || Number.isNaN(candidate)) return null;
  if (minValue != null && candidate < minValue) {
    return { value: minValue, changeType: INPUT_CHANGE_TYPE.limit };
  }
  if (maxValue != null && candidate > maxValue) {
    return { value: maxValue, changeType: INPUT_CHANGE_TYPE.limit };
  }
  return { value: candidate, changeType: INPUT_CHANGE_TYPE.keyboard };
};

export const NumberChevronInput = ({
  defaultValue,
  stepSize = 1,
  minValue = 0,
  maxValue = 9,
  onValueChange,
  onEndFocus,
  required = false,
  readonly = false,
  inputRef,
  style,
}: NumberChevronInputProps) => {
  const colors = useThemeColor();
  const bounds = { minValue, maxValue };
  const defaultText = String(defaultValue ?? 0);
  const [value, setValue] = useState(() => readKeyboard(defaultText, bounds)?.value ?? 0);
  const [isFocused, setIsFocused] = useState(false);
  const ownRef = useRef<TextInputInstance>(null);
  useImperativeHandle(inputRef, () => ownRef.current as TextInputInstance, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new bounds alone change no value
  useEffect(() => {
    const read = readKeyboard(defaultText, bounds);
    if (read) setValue(read.value);
  }, [defaultText]);

  const isError = required && !value;
  const commonStyles = getCommonStyles(colors, isError);

  const change = (newValue: number, changeType: InputChangeType) => {
    setValue(newValue);
    onValueChange?.(newValue, changeType);
  };

  const step = (difference: number) => {
    const atLeast = Math.max(value + difference, minValue ?? Number.NEGATIVE_INFINITY);
    change(Math.min(atLeast, maxValue ?? Number.POSITIVE_INFINITY), INPUT_CHANGE_TYPE.button);
  };

  return (
    <View style={[styles.column, style]}>
      <ChevronButton
        iconName="chevron-up"
        isActive={!readonly && (maxValue == null || value < maxValue)}
        onPress={() => step(stepSize)}
      />
      <View
        style={[
          commonStyles.filter,
          commonStyles.filterSize,
          commonStyles.filterAlign,
          styles.box,
          { borderColor: (isError ? colors.errorColor : colors.secondaryColor).background },
          isFocused && commonStyles.inputFocused,
        ]}
      >
        <Input
          inputRef={ownRef}
          value={String(value)}
          onChange={(text) => {
            const read = readKeyboard(text ?? '', bounds);
            if (read) change(read.value, read.changeType);
          }}
          onSelection={() => {
            setIsFocused(true);
            if (inputRef) selectText(ownRef.current, String(value));
          }}
          onEndFocus={() => {
            setIsFocused(false);
            onEndFocus?.();
          }}
          readOnly={readonly}
          keyboardType="numeric"
          style={styles.input}
        />
      </View>
      <ChevronButton
        iconName="chevron-down"
        isActive={!readonly && (minValue == null || value > minValue)}
        onPress={() => step(-stepSize)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { width: '17%', alignItems: 'center' },
  box: { borderWidth: 1 },
  input: { width: '100%', textAlign: 'center' },
});
