import { Icon, useThemeColor } from '@yav/ui';

/** Tells that a press on the card copies its name. */
export function CopyIcon() {
  const { secondaryColor } = useThemeColor();
  return <Icon name="copy" color={secondaryColor.background} />;
}
