import { type ComponentRef, useEffect, useMemo, useRef, useState } from 'react';
import { Platform, type View } from 'react-native';
import { OUTSIDE_INDICATOR, useClickOutside } from '../config/useClickOutside';
import { useStableCallback } from '../utils/useStableCallback';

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

  // Android draws the dropdown over its neighbours by its elevation; an order of its own would
  // shut it up in the field.
  const stackingStyle = useMemo(
    () => (Platform.OS === 'android' ? undefined : { zIndex: isOpen ? 100 : 0 }),
    [isOpen],
  );
  return { wrapperRef, isOpen, setIsOpen, stackingStyle };
}
