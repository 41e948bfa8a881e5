/*
 * A button with three dots that opens a small floating menu with the caller's children. One open
 * flag drives it all: the dots toggle it, while a touch outside or the back action clears it. The
 * wrapper's ref serves both the raising above other content and the detection of outside touches.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useClosedByBack } from '../config/BackContext';
import { useLabels } from '../config/labels';
import { useRaisedWhile } from '../config/useRaisedWhile';
import { useTouchOutside } from '../config/useTouchOutside';
import { Card } from '../elements/Card';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';
import { castShadow } from '../utils/castShadow';

type DropdownMenuProps = { children?: ReactNode };

export const DropdownMenu = ({ children }: DropdownMenuProps) => {
  const colors = useThemeColor();
  const { getLabel } = useLabels();
  const [isOpen, setIsOpen] = useState(false);
  // The view it points to has collapsable set to false, because Android may otherwise flatten it
  // away and leave no native view behind the ref. It encloses the dots and the menu alike.
  const wrapperRef = useRef<HostInstance>(null);
  const raisedStyle = useRaisedWhile(isOpen, wrapperRef);

  // The children are not given this function, so pressing an entry does not by itself close the
  // menu.
  const close = () => setIsOpen(false);
  useTouchOutside(wrapperRef, close, { takesPress: isOpen });
  useClosedByBack(isOpen, close);

  return (
    <View ref={wrapperRef} collapsable={false} style={[styles.container, raisedStyle]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={getLabel('More actions')}
        accessibilityState={{ expanded: isOpen }}
        hitSlop={11}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Icon name="three-dots-vertical" size={22} color={colors.primaryColor.background} />
      </TouchableOpacity>
      {isOpen && (
        <Card style={[styles.menu, castShadow(colors.secondaryColor.background, 0.9, 12, 4)]}>
          {children}
        </Card>
      )}
    </View>
  );
};

/**
 * Being absolute, the menu covers what is below instead of pushing it down. It starts 30 from the
 * wrapper's top, clear of the 22 high dots, and reaches 12 past the wrapper's right edge.
 */
const styles = StyleSheet.create({
  container: { zIndex: 50 },
  menu: {
    position: 'absolute',
    zIndex: 50,
    top: 30,
    right: -12,
    width: 255,
    elevation: 6,
  },
});
