import { type ComponentRef, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useClosedByBack } from '../config/BackContext';
import { useRaisedWhile } from '../config/useRaisedWhile';
import { useTouchOutside } from '../config/useTouchOutside';
import { isOutsideFoot } from '../elements/footPlaces';
import { takesDropdownRoom } from '../inputs/takesDropdownRoom';

type DropdownOptions = {
  onTouchOutside?: () => void;
  /** The field opens without a list of its own. */
  isBare?: boolean;
  /** There is nothing to choose in the list, as after the scan of another thing's code. */
  isEmpty?: boolean;
  /** Nobody asks for what is typed into the field until it is chosen from the list. */
  isTyped?: boolean;
};

/**
 * The dropdown of a field: a touch outside the field closes it, and does nothing else where there was
 * a choice; so does the phone's back button. Only the main buttons of the screen, such as "Save", are
 * pressed at once, unless that could save a field without what was typed into it.
 */
export function useDropdown({
  onTouchOutside,
  isBare = false,
  isEmpty = false,
  isTyped = false,
}: DropdownOptions = {}) {
  const wrapperRef = useRef<ComponentRef<typeof View>>(null);
  const [isOpen, setIsOpen] = useState(false);

  const hasList = isOpen && !isBare;

  const leave = () => {
    onTouchOutside?.();
    setIsOpen(false);
  };
  useTouchOutside(wrapperRef, () => isOpen && leave(), {
    takesPress: hasList && !isEmpty && (isTyped || isOutsideFoot),
  });
  useClosedByBack(hasList, leave);

  const raisedStyle = useRaisedWhile(hasList && !takesDropdownRoom, wrapperRef);
  return { wrapperRef, isOpen, setIsOpen, raisedStyle };
}
