import { type ReactNode, useRef, useState } from 'react';
import { type HostInstance, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLabels } from '../config/labels';
import { useRaisedWhile } from '../config/useRaisedWhile';
import { useTouchOutside } from '../config/useTouchOutside';
import { Card } from '../elements/Card';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';

type DropdownMenuProps = { children?: ReactNode };

export const DropdownMenu = ({ children }: DropdownMenuProps) => {
  const colors = useThemeColor();
  const { getLabel } = useLabels();
  const [isOpen, setIsOpen] = useState(false);
  const wrapperRef = useRef<HostInstance>(null);
  const raisedStyle = useRaisedWhile(isOpen, wrapperRef);

  useTouchOutside(wrapperRef, () => setIsOpen(false));

  return (
    <View ref={wrapperRef} collapsable={false} style={[styles.container, raisedStyle]}>
      {/* A tap that closes the menu must not press the button that lies below it. */}
      {isOpen && (
        <Pressable
          accessible={false}
          focusable={false}
          style={styles.shield}
          onPress={() => setIsOpen(false)}
        />
      )}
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
        <Card style={[styles.menu, { shadowColor: colors.secondaryColor.background }]}>
          {children}
        </Card>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { zIndex: 50 },
  // Larger than any screen, wherever on it the menu stands.
  shield: { position: 'absolute', top: -3000, bottom: -3000, left: -3000, right: -3000 },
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
