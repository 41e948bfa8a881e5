import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, TouchableOpacity, View } from 'react-native';
import { OUTSIDE_INDICATOR, useClickOutside } from '../config/useClickOutside';
import { useRaisedWhile } from '../config/useRaisedWhile';
import { Card } from '../elements/Card';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';

type DropdownMenuProps = { children?: ReactNode };

export const DropdownMenu = ({ children }: DropdownMenuProps) => {
  const colors = useThemeColor();
  const [isOpen, setIsOpen] = useState(false);
  const wrapperRef = useRef<HostInstance>(null);
  const lastTouch = useClickOutside({ wrapperRef });
  const raisedStyle = useRaisedWhile(isOpen, wrapperRef);

  useEffect(() => {
    if (isOpen && lastTouch === OUTSIDE_INDICATOR) setIsOpen(false);
  }, [isOpen, lastTouch]);

  return (
    <View ref={wrapperRef} collapsable={false} style={[styles.container, raisedStyle]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="More actions"
        accessibilityState={{ expanded: isOpen }}
        hitSlop={11}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Icon name="three-dots-vertical" size={22} color={colors.primaryColor.background} />
      </TouchableOpacity>
      {isOpen ? (
        <Card style={[styles.menu, { shadowColor: colors.secondaryColor.background }]}>
          {children}
        </Card>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { zIndex: 50 },
  menu: {
    position: 'absolute',
    zIndex: 50,
    top: 30,
    right: -12,
    width: 255,
    elevation: 6,
    shadowOpacity: 0.9,
    shadowRadius: 12,
    shadowOffset: { width: 0, height: 4 },
  },
});
