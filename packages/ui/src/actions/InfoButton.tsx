/*
 * Wraps an icon button in an indication that a long press shows or hides. A normal press runs the
 * action and closes the indication; CardIndicator can close it too, through the same callback.
 */
import { useCallback, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { CardIconButton } from '../buttons/CardIconButton';
import { CardIndicator } from '../feedback/CardIndicator';

type InfoButtonProps = {
  iconName: string;
  iconColor?: string;
  /**
   * Serves both as the text shown and as the accessibility label of the button.
   */
  indication?: string;
  position?: 'left' | 'right';
  /**
   * If absent, 15% of the window's width: 60 for a window of 400. It follows the window when that
   * is resized.
   */
  space?: number;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textIndicationStyle?: StyleProp<ViewStyle>;
};

/** An icon button that tells what it does on a long press. */
export function InfoButton({
  iconName,
  iconColor,
  indication,
  position = 'left',
  space,
  disabled = false,
  onPress = () => {},
  style,
  textIndicationStyle,
}: InfoButtonProps) {
  const window = useWindowDimensions();
  const [isVisible, setIsVisible] = useState(false);
  // Keeps one identity across renders, so handleClose does not change for CardIndicator.
  const close = useCallback(() => setIsVisible(false), []);

  return (
    <CardIndicator
      indication={indication}
      isVisible={isVisible}
      handleClose={close}
      position={position}
      space={space ?? window.width * 0.15}
      style={[styles.button, style]}
      textIndicationStyle={textIndicationStyle}
    >
      <CardIconButton
        iconName={iconName}
        iconColor={iconColor}
        accessibilityLabel={indication}
        disabled={disabled}
        onPress={() => {
          // Runs first, so an error in it leaves the indication as it was.
          onPress();
          close();
        }}
        onLongPress={() => setIsVisible((visible) => !visible)}
      />
    </CardIndicator>
  );
}

// The card fills the place that its owner gives it.
const styles = StyleSheet.create({ button: { alignItems: 'stretch' } });
