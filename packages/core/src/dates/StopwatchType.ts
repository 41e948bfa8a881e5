import type { ThemeColors } from '@yav/ui';
import type { TextTranslator } from '../translations/i18nProvider';
import type { TextKey } from '../translations/TextTable';

/** Timers of the server count the first four by these numbers. */
const status = { Ready: 1, InProgress: 2, Paused: 3, Finished: 4, Canceled: 5 } as const;

export type StopwatchStatus = number;

const LOOKS: Record<StopwatchStatus, { titleKey: TextKey; color: keyof ThemeColors }> = {
  [status.Ready]: { titleKey: 'Stopwatch_Status_Ready', color: 'secondaryColor' },
  [status.InProgress]: { titleKey: 'Stopwatch_Status_InProgress', color: 'progressColor' },
  [status.Paused]: { titleKey: 'Stopwatch_Status_Paused', color: 'cautionColor' },
  [status.Finished]: { titleKey: 'Stopwatch_Status_Finished', color: 'successColor' },
  [status.Canceled]: { titleKey: 'Stopwatch_Status_Canceled', color: 'errorColor' },
};

export const StopwatchType = {
  status,

  getStatus: (value: StopwatchStatus, translator: Pick<TextTranslator, 't'>): string =>
    LOOKS[value] ? translator.t(LOOKS[value].titleKey) : '',

  getStatusBorderColor: (value: StopwatchStatus, colors: ThemeColors): string => {
    const color = colors[LOOKS[value]?.color ?? 'secondaryColor'];
    return typeof color === 'string' ? color : color.background;
  },
};
