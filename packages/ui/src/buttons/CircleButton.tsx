/*
 * A Button with an icon only, held to equal width and height as a square with rounded corners or a
 * disc.
 */
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from './Button';

type CircleButtonProps = Pick<
  ButtonProps,
  | 'iconName'
  | 'color'
  | 'isNeutralBackground'
  | 'disabled'
  | 'onPress'
  | 'onDisabledPress'
  | 'accessibilityLabel'
  | 'style'
> & {
  /**
   * Sets the box, the icon and the disc's radius: 50 gives an icon of 25. The explicit height also
   * keeps Button from applying its growing style.
   */
  size?: number;
  /** Square with rounded corners; false gives a disc. */
  square?: boolean;
};

export const CircleButton = ({
  size = 50,
  square = true,
  style,
  ...buttonProps
}: CircleButtonProps) => (
  <Button
    {...buttonProps}
    iconSize={Math.floor(size / 2)}
    width={size}
    style={[
      styles.button,
      { height: size, minWidth: size, minHeight: size, borderRadius: square ? 7 : size },
      style,
    ]}
    styleIcon={styles.icon}
  />
);

const styles = StyleSheet.create({
  button: { alignSelf: 'auto', paddingHorizontal: 0 },
  icon: { marginHorizontal: 0 },
});
