import { useEffect, useRef, useState } from 'react';
import {
  continueFromDisplay,
  type IncrementFormat,
  readDisplayText,
  readTypedText,
  toDisplayText,
  toEditingText,
  toNumber,
} from './incrementText';

type IncrementOptions = {
  value: number | string | null | undefined;
  onValueChange: (value: number) => void;
  format: IncrementFormat;
  stepSize: number;
  minValue: number | null;
  maxValue: number | null;
};

/**
 * The number behind an increment field and the text that stands for it. The text is rounded, so the
 * number is held beside it: a visit without typing must not change a record.
 */
export const useIncrement = ({
  value,
  onValueChange,
  format,
  stepSize,
  minValue,
  maxValue,
}: IncrementOptions) => {
  const held = useRef(toNumber(value));
  const [text, setText] = useState<string | null>(() => toDisplayText(held.current, format));
  const [isEditing, setIsEditing] = useState(false);
  const isEntered = useRef(false);
  const isTyped = useRef(false);

  const show = (number: number | null) => {
    held.current = number;
    isEntered.current = false;
    isTyped.current = false;
    setText(toDisplayText(number, format));
    setIsEditing(false);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: `show` only reads the format
  useEffect(() => {
    const number = toNumber(value);
    // What was reported while typing comes back as the value and must not end the typing.
    if (!isTyped.current || number !== held.current) show(number);
  }, [value, format]);

  const clamp = (number: number) => {
    if (minValue != null && number <= minValue) return minValue;
    if (maxValue != null && number >= maxValue) return maxValue;
    return number;
  };

  const read = isEditing ? readTypedText(text) : readDisplayText(text ?? '', format);
  const current = Number.isNaN(read) ? (held.current ?? 0) : read;

  return {
    text,
    isEditing,
    canDecrease: minValue == null || current > minValue,
    canIncrease: maxValue == null || current < maxValue,
    isEntered: () => isEntered.current,
    isPending: () => isEntered.current || isTyped.current,

    enter: () => {
      isEntered.current = true;
      if (!isEditing) setText(toEditingText(text ?? '', format));
      setIsEditing(true);
    },

    type: (typed: string | null, reportAtOnce: boolean) => {
      const newText = isEditing ? typed : continueFromDisplay(text ?? '', typed ?? '', format);
      isTyped.current = true;
      setText(newText);
      setIsEditing(true);
      const number = readTypedText(newText);
      if (reportAtOnce && !Number.isNaN(number)) {
        held.current = clamp(number);
        onValueChange(held.current);
      }
    },

    commit: () => {
      const wasPending = isEntered.current || isTyped.current;
      const number = isTyped.current && !Number.isNaN(read) ? clamp(read) : held.current;
      show(number);
      if (wasPending && number != null) onValueChange(number);
    },

    step: (direction: 1 | -1) => {
      // Without the noise of binary fractions: 0.7 and 0.1 make 0.8.
      const number = clamp(Number((current + direction * stepSize).toFixed(10)));
      show(number);
      onValueChange(number);
    },
  };
};
