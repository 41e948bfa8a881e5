import type { Color, ThemeColors } from '@yav/ui';

const style = {
  Default: 'default',
  Important: 'important',
  Success: 'success',
  // The server's own word for it.
  Warning: 'orange',
  Inverse: 'inverse',
  Info: 'info',
} as const;

function getTagColor(tagStyle: string | undefined, Colors: ThemeColors): Color | undefined {
  switch (tagStyle) {
    case style.Default:
      return Colors.defaultColor;
    case style.Important:
      return Colors.importantColor;
    case style.Success:
      return Colors.successColor;
    case style.Warning:
      return Colors.warningColor;
    case style.Inverse:
      return Colors.inverseColor;
    case style.Info:
      return Colors.infoColor;
    default:
      console.warn(`Style provided with value ${tagStyle} is not supported by Mail Message Tag`);
  }
}

/** The styles of the tags that the server puts on its notifications. */
export const MailMessageNotificationType = { style, getTagColor };
