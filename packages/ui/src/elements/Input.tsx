/*
 * Puts the app's theme, font and keyboard setting on React Native's text field. The caller owns
 * the text: `value` goes in, `onChange` reports each edit, and null stands for no text in both
 * directions. An edit stays visible only if the caller hands it back as `value`.
 */
import { type ComponentRef, type Ref, useMemo } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { useConfig } from '../config/useConfig';
import type { ThemeColors } from '../theme/ThemeColors';
import { usePlaceholderColor } from '../theme/usePlaceholderColor';
import { useThemeColor } from '../theme/useThemeColor';
import { useWritingType, type WritingType } from '../theme/useWritingType';
import { checkNullString } from '../utils/texts';

type InputProps = {
  /**
   * null and undefined both show an empty field. The native field still gets a string then, so it
   * stays under the caller's control.
   */
  value?: string | null;
  /** null: the field holds nothing but blanks. */
  onChange?: (text: string | null) => void;
  /**
   * Also the field's accessible name when `accessibilityLabel` is missing.
   */
  placeholder?: string;
  readOnly?: boolean;
  multiline?: boolean;
  /** null: as many as the text has. */
  numberOfLines?: number | null;
  keyboardType?: KeyboardTypeOptions;
  secureTextEntry?: boolean;
  /** Off: the keyboard proposes no words. */
  autoCorrect?: boolean;
  /** Opens the soft keyboard also where the setting keeps it closed. */
  needsKeyboard?: boolean;
  /**
   * Takes the focus when the field is mounted; turning it on later has no effect.
   */
  isFocus?: boolean;
  /**
   * Called when the field gets the focus, not when the selected text changes.
   */
  onSelection?: () => void;
  /**
   * Called when the field loses the focus.
   */
  onEndFocus?: () => void;
  onContentSizeChange?: TextInputProps['onContentSizeChange'];
  inputRef?: Ref<ComponentRef<typeof TextInput>>;
  writingType?: WritingType | null;
  accessibilityLabel?: string;
  testID?: string;
  /**
   * Applied after the font and the theme, so it can override both.
   */
  style?: StyleProp<TextStyle>;
};

export function Input({
  value,
  onChange,
  placeholder,
  readOnly = false,
  multiline = false,
  numberOfLines = 1,
  keyboardType,
  secureTextEntry = false,
  autoCorrect,
  needsKeyboard = false,
  isFocus = false,
  onSelection,
  onEndFocus,
  onContentSizeChange,
  inputRef,
  writingType,
  accessibilityLabel,
  testID,
  style,
}: InputProps) {
  const Colors = useThemeColor();
  const placeholderColor = usePlaceholderColor();
  const { hideVirtualKeyboard } = useConfig();
  const font = useWritingType(writingType);
  // Built again only when the colours or `multiline` change, not at each keystroke.
  const styles = useMemo(() => getStyles(Colors, multiline), [Colors, multiline]);

  return (
    <TextInput
      ref={inputRef}
      testID={testID}
      accessibilityLabel={accessibilityLabel ?? placeholder}
      value={value ?? ''}
      onChangeText={(text) => onChange?.(checkNullString(text) ? null : text)}
      placeholder={placeholder}
      placeholderTextColor={placeholderColor}
      editable={!readOnly}
      multiline={multiline}
      numberOfLines={numberOfLines ?? undefined}
      keyboardType={keyboardType}
      secureTextEntry={secureTextEntry}
      autoCorrect={autoCorrect}
      autoFocus={isFocus}
      autoCapitalize="none"
      showSoftInputOnFocus={needsKeyboard || !hideVirtualKeyboard}
      onFocus={onSelection}
      onBlur={onEndFocus}
      onContentSizeChange={onContentSizeChange}
      style={[font, styles.input, style]}
    />
  );
}

/** A phone lets a field of several lines grow with its text by itself; a browser has to be told. */
const growing = { fieldSizing: 'content' } as TextStyle;

/**
 * A field of several lines starts its text at the top and grows with it; a field of one line
 * centres it. With `multiline` off, the spread at the end gets false and adds nothing.
 */
const getStyles = (Colors: ThemeColors, multiline: boolean) =>
  StyleSheet.create({
    input: {
      color: Colors.text,
      fontSize: 15,
      // The field around the text shows the focus.
      outlineStyle: 'solid',
      outlineWidth: 0,
      textAlignVertical: multiline ? 'top' : 'center',
      ...(multiline && growing),
    },
  });
