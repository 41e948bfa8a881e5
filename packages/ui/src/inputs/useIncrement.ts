import { useEffect, useRef, useState } from 'react';
import { useStableCallback } from '../utils/hooks';
import { addDecimals } from '../utils/numbers';
import {
  continueFromDisplay,
  type IncrementFormat,
  readTypedText,
  toDisplayText,
  toEditingText,
  toNumber,
} from './incrementText';
import type { OpenTextListener } from './OpenTextListener';

type IncrementOptions = {
  value: number | string | null | undefined;
  onValueChange: (value: number) => void;
  format: IncrementFormat;
  stepSize: number;
  isStepped: boolean;
  minValue: number | null;
  maxValue: number | null;
  onOpenText?: OpenTextListener;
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
  isStepped,
  minValue,
  maxValue,
  onOpenText,
}: IncrementOptions) => {
  const held = useRef(toNumber(value));
  const given = useRef(held.current);
  const [text, setText] = useState<string | null>(() => toDisplayText(held.current, format));
  const [isEditing, setIsEditing] = useState(false);
  const isEntered = useRef(false);
  const isTyped = useRef(false);
  const isUnreadable = useRef(false);

  const endOpenText = useStableCallback(() => {
    if (isUnreadable.current) onOpenText?.(null);
    isUnreadable.current = false;
  });
  useEffect(() => endOpenText, [endOpenText]);

  const show = (number: number | null) => {
    held.current = number;
    isEntered.current = false;
    isTyped.current = false;
    endOpenText();
    setText(toDisplayText(number, format));
    setIsEditing(false);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: `show` only reads the format
  useEffect(() => {
    const number = toNumber(value);
    // A record that is away while it is read again is no new number for who is typing one.
    if (number == null && isTyped.current) return;
    if (number !== given.current) held.current = number;
    given.current = number;
    // Nothing changes under the cursor: what arrived shows on leaving, unless another one was typed.
    if (!isEntered.current && !isTyped.current) show(held.current);
  }, [value, format]);

  const clamp = (wanted: number) => {
    const number = isStepped ? Math.round(wanted / stepSize) * stepSize : wanted;
    if (minValue != null && number <= minValue) return minValue;
    if (maxValue != null && number >= maxValue) return maxValue;
    return number;
  };

  const typed = isEditing ? readTypedText(text) : Number.NaN;
  const current = Number.isNaN(typed) ? (held.current ?? 0) : typed;

  return {
    text,
    isEditing,
    canDecrease: minValue == null || current > minValue,
    canIncrease: maxValue == null || current < maxValue,
    isUntouched: () => isEntered.current && !isTyped.current,
    isPending: () => isEntered.current || isTyped.current,

    enter: () => {
      isEntered.current = true;
      if (!isEditing) setText(toEditingText(text ?? '', format));
      setIsEditing(true);
    },

    type: (newText: string | null) => {
      isTyped.current = true;
      setText(isEditing ? newText : continueFromDisplay(text ?? '', newText ?? '', format));
      setIsEditing(true);
    },

    commit: () => {
      const wasTyped = isTyped.current;
      if (wasTyped && Number.isNaN(typed) && onOpenText) {
        isEntered.current = false;
        if (!isUnreadable.current) onOpenText(async () => false);
        isUnreadable.current = true;
        return;
      }
      const number = wasTyped && !Number.isNaN(typed) ? clamp(typed) : held.current;
      show(number);
      if (wasTyped && number != null) onValueChange(number);
    },

    step: (direction: 1 | -1) => {
      // Without the noise of binary fractions: 0.7 and 0.1 make 0.8.
      const number = clamp(addDecimals(current, direction * stepSize));
      show(number);
      onValueChange(number);
    },
  };
};
