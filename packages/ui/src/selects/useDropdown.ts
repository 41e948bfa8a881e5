import { type ComponentRef, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useRaisedWhile } from '../config/useRaisedWhile';
import { useTouchOutside } from '../config/useTouchOutside';
import { takesDropdownRoom } from '../inputs/takesDropdownRoom';

/** The dropdown of a field: a touch outside the field closes it. */
export function useDropdown(onTouchOutside?: () => void) {
  const wrapperRef = useRef<ComponentRef<typeof View>>(null);
  const [isOpen, setIsOpen] = useState(false);

  useTouchOutside(wrapperRef, () => {
    if (isOpen) {
      onTouchOutside?.();
      setIsOpen(false);
    }
  });

  const raisedStyle = useRaisedWhile(isOpen && !takesDropdownRoom, wrapperRef);
  return { wrapperRef, isOpen, setIsOpen, raisedStyle };
}
