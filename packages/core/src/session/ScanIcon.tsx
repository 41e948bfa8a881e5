import { Icon, useThemeColor } from '@yav/ui';

type ScanIconProps = { onScanPress?: () => void; scanIconColor?: string };

export type ScannableProps = ScanIconProps;

export function ScanIcon({ onScanPress, scanIconColor }: ScanIconProps) {
  const { secondaryColor_dark } = useThemeColor();
  return (
    <Icon
      name="qr-code-scan"
      size={20}
      touchable
      onPress={onScanPress}
      color={scanIconColor ?? secondaryColor_dark.background}
    />
  );
}
