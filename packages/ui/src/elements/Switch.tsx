import { Switch as NativeSwitch, type StyleProp, type ViewStyle } from 'react-native';
import { useThemeColor } from '../theme/useThemeColor';

type SwitchProps = {
  isEnabled?: boolean;
  handleToggle?: (isEnabled: boolean) => void;
  readonly?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

export function Switch({
  isEnabled = false,
  handleToggle,
  readonly = false,
  accessibilityLabel,
  style,
}: SwitchProps) {
  const Colors = useThemeColor();
  const knobColor = Colors.secondaryColor_dark.background;
  // A browser colours the knob of a switch that is on apart.
  const browserProps = { activeThumbColor: knobColor };
  return (
    <NativeSwitch
      {...browserProps}
      accessibilityLabel={accessibilityLabel}
      value={isEnabled}
      disabled={readonly}
      // The platform flips by itself first, and may be ahead of the caller's value.
      onValueChange={() => handleToggle?.(!isEnabled)}
      trackColor={{
        false: Colors.secondaryColor.background_light,
        true: Colors.primaryColor.background_light,
      }}
      thumbColor={knobColor}
      ios_backgroundColor={Colors.backgroundColor}
      style={style}
    />
  );
}
