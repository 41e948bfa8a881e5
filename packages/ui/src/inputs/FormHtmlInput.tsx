import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { HtmlInput } from '../elements/HtmlInput';
import { checkNullString } from '../utils/texts';
import { FieldFrame } from './FieldFrame';

type FormHtmlInputProps = {
  title?: string;
  placeholder?: string;
  defaultValue?: string | null;
  onChange?: (html: string) => void;
  readonly?: boolean;
  /** Draws nothing for a read-only field without content. */
  hideIfNull?: boolean;
  required?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const FormHtmlInput = ({
  title = '',
  placeholder = '',
  defaultValue,
  onChange,
  readonly = false,
  hideIfNull = false,
  required = false,
  style,
}: FormHtmlInputProps) => {
  const [content, setContent] = useState(defaultValue);
  const [isFocused, setIsFocused] = useState(false);

  useEffect(() => setContent(defaultValue), [defaultValue]);

  if (readonly && hideIfNull && checkNullString(defaultValue)) return null;

  return (
    <FieldFrame
      title={title}
      isError={required && !content}
      isFocused={isFocused}
      style={style}
      boxStyle={styles.box}
    >
      <HtmlInput
        defaultInput={defaultValue ?? ''}
        placeholder={placeholder}
        readonly={readonly}
        onChange={(html) => {
          setContent(html);
          onChange?.(html);
        }}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
    </FieldFrame>
  );
};

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
