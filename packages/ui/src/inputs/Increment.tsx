import { useContext, useEffect, useMemo, useRef } from 'react';
import {
  type KeyboardTypeOptions,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useTouchOutside } from '../config/useTouchOutside';
import { Input } from '../elements/Input';
import { selectText } from '../platform/selectText';
import { useThemeColor } from '../theme/useThemeColor';
import { useDigitFormat } from '../utils/digitFormats';
import { toFixedText } from '../utils/numbers';
import { IncrementButton } from './IncrementButton';
import type { IncrementFormat } from './incrementText';
import { OpenNumberContext, type OpenTextListener } from './OpenTextListener';
import { useIncrement } from './useIncrement';

export type IncrementProps = {
  value?: number | string | null;
  onValueChange: (value: number) => void;
  /** Called with each change of the text, before the number is known. */
  onTyping?: () => void;
  /** For a save that goes without no text. In other fields the last number comes back. */
  onOpenText?: OpenTextListener;
  /** Shown where there is no number; 0 if absent. */
  noneText?: string;
  decimalSpacer?: string;
  thousandSpacer?: string;
  defaultFormatting?: boolean;
  /** Decimals shown; the configured ones of quantities when not given. */
  scale?: number;
  /** With fewer, zeros stand before them: 07 minutes. */
  minDigits?: number;
  stepSize?: number;
  /** Takes no number between two steps: it becomes the nearest one. */
  isStepped?: boolean;
  /** null: no lower bound. */
  minValue?: number | null;
  maxValue?: number | null;
  readonly?: boolean;
  isBigButton?: boolean;
  /** For a field that takes no negative number; others need a minus sign. */
  keyboardType?: KeyboardTypeOptions;
  accessibilityLabel?: string;
  onFocus?: () => void;
  onBlur?: () => void;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
};

/** The one with digits and a minus sign, which the "number-pad" and "decimal-pad" don't even take. */
const SIGNED_KEYBOARD = Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric';

export const Increment = ({
  value,
  onValueChange,
  onTyping,
  onOpenText,
  noneText,
  decimalSpacer = '.',
  thousandSpacer = ' ',
  defaultFormatting = true,
  scale,
  minDigits = 1,
  stepSize = 1,
  isStepped = false,
  minValue = 0,
  maxValue = null,
  readonly = false,
  isBigButton = false,
  keyboardType = 'numeric',
  accessibilityLabel,
  onFocus,
  onBlur,
  style,
  inputStyle,
  buttonStyle,
}: IncrementProps) => {
  const colors = useThemeColor();
  const formatQuantity = useDigitFormat();
  const inputRef = useRef<TextInputInstance>(null);
  const tellOpenNumber = useContext(OpenNumberContext);

  const format = useMemo<IncrementFormat>(
    () => ({
      isFormatted: defaultFormatting,
      noneText,
      decimalSpacer,
      thousandSpacer,
      writeDecimals:
        scale == null
          ? formatQuantity
          : (number) => toFixedText(number, Math.max(scale, 0)).padStart(minDigits, '0'),
    }),
    [decimalSpacer, defaultFormatting, formatQuantity, minDigits, noneText, scale, thousandSpacer],
  );

  const increment = useIncrement({
    value,
    onValueChange,
    format,
    stepSize,
    isStepped,
    minValue,
    maxValue,
    onOpenText:
      onOpenText ??
      (tellOpenNumber ? (finish) => tellOpenNumber(accessibilityLabel ?? '', finish) : undefined),
  });

  const leave = () => {
    increment.commit();
    onBlur?.();
  };

  // A button below gets the number just typed, also where its press leaves the focus, and the
  // keyboard, in the field.
  useTouchOutside(inputRef, () => {
    if (increment.isPending()) leave();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the text as it was on entering
  useEffect(() => {
    if (increment.isEditing && increment.isUntouched()) {
      selectText(inputRef.current, increment.text ?? '');
    }
  }, [increment.isEditing]);

  const buttonSize = isBigButton ? 75 : 35;

  return (
    <View style={[styles.row, style]}>
      {readonly ? null : (
        <IncrementButton
          iconName="dash-lg"
          size={buttonSize}
          disabled={!increment.canDecrease}
          onPress={() => increment.step(-1)}
          style={buttonStyle}
        />
      )}
      <Input
        inputRef={inputRef}
        value={increment.text}
        onChange={(text) => {
          increment.type(text);
          onTyping?.();
        }}
        onSelection={() => {
          increment.enter();
          onFocus?.();
        }}
        onEndFocus={leave}
        readOnly={readonly}
        keyboardType={minValue == null || minValue < 0 ? SIGNED_KEYBOARD : keyboardType}
        accessibilityLabel={accessibilityLabel}
        style={[
          styles.input,
          isBigButton && styles.besideBigButtons,
          { borderBottomColor: colors.secondaryColor.background },
          inputStyle,
        ]}
      />
      {readonly ? null : (
        <IncrementButton
          iconName="plus-lg"
          size={buttonSize}
          disabled={!increment.canIncrease}
          onPress={() => increment.step(1)}
          style={buttonStyle}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  input: {
    flexShrink: 1,
    width: '50%',
    maxWidth: 220,
    marginHorizontal: 8,
    borderBottomWidth: 0.7,
    borderStyle: Platform.OS === 'ios' ? 'solid' : 'dashed',
    fontSize: 23,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  besideBigButtons: { width: '40%' },
});
