/*
 * A header that folds its content out below it. The card either keeps its open state itself or,
 * when onPress is given, leaves it to the caller. A press notes whether the card is about to open,
 * and the layout that follows uses that note to bring it into sight once. The content is mounted
 * only while open, so state inside it is lost on closing.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { animationUtil } from '../config/animationUtil';
import { useRevealed } from '../config/RevealContext';
import { Card } from '../elements/Card';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';

type DropdownCardProps = {
  title?: string;
  iconName?: string;
  /**
   * False takes away more than the chevron: the header can no longer be pressed, so the card stays
   * as it is.
   */
  showIcon?: boolean;
  /**
   * With onPress this is the open state itself. Without it, it is only the state the card starts
   * in, and later changes have no effect.
   */
  dropdownIsOpen?: boolean;
  /** When given, the caller drives the card through `dropdownIsOpen`. */
  onPress?: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  styleContainer?: StyleProp<ViewStyle>;
};

export const DropdownCard = ({
  title,
  iconName,
  showIcon = true,
  dropdownIsOpen = false,
  onPress,
  children,
  style,
  styleText,
  styleContainer,
}: DropdownCardProps) => {
  const colors = useThemeColor();
  const commonStyles = getCommonStyles(colors);
  const [ownIsOpen, setOwnIsOpen] = useState(dropdownIsOpen);
  // Both states exist side by side, but only one is read. In the driven case ownIsOpen is never
  // changed by a press.
  const isOpen = onPress ? dropdownIsOpen : ownIsOpen;

  const { ref, onLayout } = useRevealed();
  // A ref rather than state, because changing it must not cause another render. It starts as
  // false, so a card that is open from the start does not scroll the screen when it first appears.
  const isJustOpened = useRef(false);
  // Once: what changes in an open card later must not move the screen.
  const reveal = () => {
    if (isJustOpened.current) onLayout();
    isJustOpened.current = false;
  };

  // The note has to be set before the state changes, since the layout event that reads it comes
  // after the new render. A closing press sets it to false, so folding in reveals nothing.
  const handlePress = () => {
    isJustOpened.current = !isOpen;
    animationUtil.animateNext();
    if (onPress) onPress();
    else setOwnIsOpen(!ownIsOpen);
  };

  return (
    <View ref={ref} onLayout={reveal} style={[styles.container, styleContainer]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen, disabled: !showIcon }}
        activeOpacity={0.95}
        disabled={!showIcon}
        onPress={handlePress}
        style={[
          commonStyles.filter,
          commonStyles.filterAlign,
          styles.header,
          { borderColor: colors.secondaryColor.background },
          style,
        ]}
      >
        {iconName ? <Icon name={iconName} style={styles.leftIcon} /> : null}
        <Text numberOfLines={2} style={[styles.title, styleText]}>
          {title}
        </Text>
        {showIcon ? (
          <Icon
            name={isOpen ? 'chevron-up' : 'chevron-down'}
            color={colors.primaryColor.background}
          />
        ) : null}
      </TouchableOpacity>
      {isOpen ? <Card style={styles.content}>{children}</Card> : null}
    </View>
  );
};

/**
 * The content slides 20 up behind the header, which lies above it through its higher zIndex and
 * elevation. Of its top padding of 28, 8 remain visible below the header, so the two numbers have
 * to change together.
 */
const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center', alignItems: 'center', marginVertical: 4 },
  header: {
    zIndex: 2,
    elevation: 4,
    width: '100%',
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
  },
  leftIcon: { marginRight: 8 },
  title: { flex: 1 },
  content: {
    zIndex: 1,
    width: '98%',
    marginTop: -20,
    paddingTop: 28,
    paddingLeft: 12,
    paddingRight: 12,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
});
