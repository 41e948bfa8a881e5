/*
 * A button that keeps its own on or off state, coloured by it, and reports each new value to the
 * owner.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { Button } from '../buttons/Button';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';

type ToggleButtonProps = {
  isActive?: boolean;
  activeColor?: Color | null;
  inactiveColor?: Color | null;
  /**
   * Spread first, so the colour, background and onPress set here replace those in it.
   */
  buttonConfig?: ComponentProps<typeof Button>;
  isNeutralBackground?: boolean;
  onPress?: (isActive: boolean) => void;
};

export function ToggleButton({
  isActive = false,
  activeColor,
  inactiveColor,
  buttonConfig,
  isNeutralBackground = true,
  onPress = () => {},
}: ToggleButtonProps) {
  const colors = useThemeColor();
  const [active, setActive] = useState(isActive);

  // Follows the owner when isActive changes. An owner that leaves it unchanged after a press does
  // not undo the toggle.
  useEffect(() => setActive(isActive), [isActive]);

  return (
    <Button
      {...buttonConfig}
      color={
        active ? (activeColor ?? colors.primaryColor) : (inactiveColor ?? colors.secondaryColor)
      }
      isNeutralBackground={!active && isNeutralBackground}
      onPress={() => {
        setActive(!active);
        onPress(!active);
      }}
    />
  );
}
