/*
 * Edits a duration in seconds as five single digits, three for the hours and two for the minutes.
 * The digits live in a state for drawing and in a ref for calculating, and both are set together.
 * Each change reports the whole duration to `onChange`, and a new `defaultValue` replaces what was
 * typed.
 */
import { Fragment, useEffect, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../elements/Text';
import { INPUT_CHANGE_TYPE, NumberChevronInput } from '../inputs/NumberChevronInput';
import { checkNullString } from '../utils/texts';
import { formatDurationArrayToSeconds, formatDurationSecondsToArray } from './durationDigits';

type DurationInputProps = {
  title?: string;
  defaultValue?: number | null;
  onChange: (seconds: number) => void;
  required?: boolean;
  readonly?: boolean;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<ViewStyle>;
};

/** The highest value of each digit: the tens of the minutes stop at 5. */
const MAX_DIGITS = [9, 9, 9, 5, 9];
const FIRST_MINUTE_DIGIT = 3;

export function DurationInput({
  title,
  defaultValue,
  onChange,
  required = false,
  readonly = false,
  style,
  inputStyle,
}: DurationInputProps) {
  const givenSeconds = Number(defaultValue ?? 0);
  const [digits, setDigits] = useState(() => formatDurationSecondsToArray(givenSeconds));
  // What the inputs report between two drawings has to build on each other.
  const currentDigits = useRef(digits);
  // Tells a real change from a mere visit to an input; `handleEndFocus` depends on it.
  const edited = useRef(false);
  // One entry for each digit, in the order drawn, so that the focus can move to the next place.
  const inputs = useRef<(TextInputInstance | null)[]>([]);

  // Runs again when the number of seconds changes, also when the parent hands back a reported
  // duration. The next visit then counts as one without typing.
  useEffect(() => {
    currentDigits.current = formatDurationSecondsToArray(givenSeconds);
    edited.current = false;
    setDigits(currentDigits.current);
  }, [givenSeconds]);

  const changeDigit = (index: number, value: number) => {
    // The ref is set before the state, so a second report in the same render starts from this
    // digit and not from the old one.
    currentDigits.current = currentDigits.current.map((digit, place) =>
      place === index ? value : digit,
    );
    edited.current = true;
    setDigits(currentDigits.current);
    onChange(formatDurationArrayToSeconds(currentDigits.current));
  };

  const changeFocusedInput = (index: number, value: number, changeType: number) => {
    // A typed 0 keeps the focus where it is, and so does a change that doesn't come from the
    // keyboard. After the last digit there is no next input to focus.
    if (value !== 0 && changeType === INPUT_CHANGE_TYPE.keyboard) {
      inputs.current[index + 1]?.focus();
    }
  };

  const handleEndFocus = (index: number) => {
    // The digits hold whole minutes only: a visit without typing must not cut the seconds off.
    if (edited.current && !currentDigits.current[index]) {
      changeDigit(index, 0);
    }
  };

  // A required duration of zero marks all five inputs, as no single digit is at fault.
  const isError = required && formatDurationArrayToSeconds(digits) === 0;

  return (
    <View style={[styles.container, style]}>
      {!checkNullString(title) && <Text style={styles.title}>{title}</Text>}
      <View style={styles.row}>
        {digits.slice(0, MAX_DIGITS.length).map((digit, index) => (
          <Fragment key={index}>
            {index === FIRST_MINUTE_DIGIT && (
              <Text writingType="important" fontSize={20}>
                :
              </Text>
            )}
            <NumberChevronInput
              inputRef={(input: TextInputInstance | null) => {
                inputs.current[index] = input;
              }}
              defaultValue={digit}
              minValue={0}
              maxValue={MAX_DIGITS[index]}
              onValueChange={(value: number, changeType: number) => {
                // The digit is stored before the focus moves: leaving this input runs
                // `handleEndFocus`, which must find the new digit in the ref.
                changeDigit(index, value);
                changeFocusedInput(index, value, changeType);
              }}
              onEndFocus={() => handleEndFocus(index)}
              required={isError}
              readonly={readonly}
              style={inputStyle}
            />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center' },
  title: { marginLeft: 10, marginBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
