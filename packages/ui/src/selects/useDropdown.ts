import { type ComponentRef, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useRaisedWhile } from '../config/useRaisedWhile';
import { useTouchOutside } from '../config/useTouchOutside';
import { takesDropdownRoom } from '../inputs/takesDropdownRoom';

type DropdownOptions = {
  onTouchOutside?: () => void;
  /** The field opens without a list of its own. */
  isBare?: boolean;
  /** There is nothing to choose in the list, as after the scan of another thing's code. */
  isEmpty?: boolean;
};

/** The dropdown of a field: a touch outside the field closes it, and does nothing else where there was a choice. */
export function useDropdown({
  onTouchOutside,
  isBare = false,
  isEmpty = false,
}: DropdownOptions = {}) {
  const wrapperRef = useRef<ComponentRef<typeof View>>(null);
  const [isOpen, setIsOpen] = useState(false);

  const hasList = isOpen && !isBare;

  useTouchOutside(
    wrapperRef,
    () => {
      if (isOpen) {
        onTouchOutside?.();
        setIsOpen(false);
      }
    },
    { takesPress: hasList && !isEmpty },
  );

  const raisedStyle = useRaisedWhile(hasList && !takesDropdownRoom, wrapperRef);
  return { wrapperRef, isOpen, setIsOpen, raisedStyle };
}
