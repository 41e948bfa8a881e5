import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { OUTSIDE_INDICATOR, useClickOutside } from '../config/useClickOutside';
import { useRaisedWhile } from '../config/useRaisedWhile';
import { takesDropdownRoom } from '../inputs/takesDropdownRoom';
import { useStableCallback } from '../utils/hooks';

/** The dropdown of a field: a touch outside the field closes it. */
export function useDropdown(onTouchOutside?: () => void) {
  const wrapperRef = useRef<ComponentRef<typeof View>>(null);
  const [isOpen, setIsOpen] = useState(false);
  const touchPlace = useClickOutside({ wrapperRef });
  const handleTouchOutside = useStableCallback(onTouchOutside);

  useEffect(() => {
    if (isOpen && touchPlace === OUTSIDE_INDICATOR) {
      handleTouchOutside();
      setIsOpen(false);
    }
  }, [isOpen, touchPlace, handleTouchOutside]);

  const raisedStyle = useRaisedWhile(isOpen && !takesDropdownRoom, wrapperRef);
  return { wrapperRef, isOpen, setIsOpen, raisedStyle };
}
