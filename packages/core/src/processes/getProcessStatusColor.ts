/*
 * Picks the theme colour for a process status; a registered process that has not started has
 * status null, which gives a console warning and null instead of a colour.
 */
import type { Color, ThemeColors } from '@yav/ui';
import { ProcessStatus } from './ProcessItem';

export function getProcessStatusColor(
  status: ProcessStatus | null | undefined,
  themeColors: ThemeColors,
): Color | null {
  switch (status) {
    case ProcessStatus.InProgress:
      return themeColors.progressColor;
    case ProcessStatus.Success:
      return themeColors.successColor;
    case ProcessStatus.Failed:
      return themeColors.errorColor;
    default:
      console.warn(`Status provided with value ${status} is not supported by Process.`);
      return null;
  }
}
