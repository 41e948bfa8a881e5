/*
 * Draws text in the font of its writing type and, unless a colour is given, the theme's text
 * colour. Later entries of the style list win, so the caller's style can override font, colour and
 * size.
 */
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { useThemeColor } from '../theme/useThemeColor';
import { useWritingType, type WritingType } from '../theme/useWritingType';

type TextProps = Omit<NativeTextProps, 'style'> & {
  writingType?: WritingType | null;
  textColor?: string;
  fontSize?: number;
  style?: StyleProp<TextStyle>;
};

export function Text({ writingType, textColor, fontSize, style, ...props }: TextProps) {
  const Colors = useThemeColor();
  const font = useWritingType(writingType);
  return (
    <NativeText
      {...props}
      style={[font, { color: textColor ?? Colors.text }, fontSize != null && { fontSize }, style]}
    />
  );
}
