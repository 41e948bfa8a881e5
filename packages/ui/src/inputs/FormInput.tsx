import { useEffect, useState } from 'react';
import { type KeyboardTypeOptions, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Input } from '../elements/Input';
import { checkNullString } from '../utils/texts';
import { FieldFrame } from './FieldFrame';

const MIN_HEIGHT = 40;

type FormInputProps = {
  title?: string;
  defaultValue?: string | null;
  onChange?: (text: string | null) => void;
  readOnly?: boolean;
  required?: boolean;
  onSelection?: () => void;
  onEndFocus?: () => void;
  keyboardType?: KeyboardTypeOptions;
  multiline?: boolean;
  adjustHeightWithLines?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const FormInput = ({
  title,
  defaultValue,
  onChange,
  readOnly = false,
  required = false,
  onSelection,
  onEndFocus,
  keyboardType,
  multiline = false,
  adjustHeightWithLines = false,
  style,
}: FormInputProps) => {
  const defaultText = defaultValue ?? null;
  const [text, setText] = useState(defaultText);
  const [isFocused, setIsFocused] = useState(false);
  const [contentHeight, setContentHeight] = useState(MIN_HEIGHT);

  useEffect(() => setText(defaultText), [defaultText]);

  return (
    <FieldFrame
      title={checkNullString(title) ? null : (title as string)}
      isError={required && !text}
      isFocused={isFocused}
      style={style}
      boxStyle={[styles.box, adjustHeightWithLines && { height: contentHeight }]}
    >
      <Input
        accessibilityLabel={title}
        value={text}
        onChange={(newText) => {
          setText(newText);
          onChange?.(newText);
        }}
        readOnly={readOnly}
        keyboardType={keyboardType}
        multiline={multiline}
        numberOfLines={null}
        onSelection={() => {
          setIsFocused(true);
          onSelection?.();
        }}
        onEndFocus={() => {
          setIsFocused(false);
          onEndFocus?.();
        }}
        onContentSizeChange={(event) =>
          setContentHeight(Math.floor(event.nativeEvent.contentSize.height))
        }
        style={[styles.input, multiline && styles.lines]}
      />
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  box: { minHeight: MIN_HEIGHT, justifyContent: 'center', paddingHorizontal: 8 },
  input: { width: '100%' },
  lines: { paddingVertical: 8 },
});
