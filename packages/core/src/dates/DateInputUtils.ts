import type { TextTranslator } from '../translations/i18nProvider';
import { formatDate, formatDateTime, formatTime } from '../values/calendar';

export type DateMode = 'date' | 'datetime' | 'time';

const MODES = {
  date: {
    placeHolder: '__/__/____',
    formatKey: 'Base_DateFormat',
    format: formatDate,
    iconName: 'calendar-week',
  },
  datetime: {
    placeHolder: '__/__/____ __:__',
    formatKey: 'Base_DateTimeFormat',
    format: formatDateTime,
    iconName: 'calendar-week',
  },
  time: {
    placeHolder: '__:__',
    formatKey: 'Base_TimeFormat',
    format: formatTime,
    iconName: 'clock',
  },
} as const;

function getMode(mode: DateMode) {
  const known = MODES[mode];
  if (!known) console.warn(`Mode provided with value ${mode} is not supported by date input`);
  return known;
}

export const DateInputUtils = {
  mode: { Date: 'date', DateTime: 'datetime', Time: 'time' } as const,
  placeHolder: {
    Date: MODES.date.placeHolder,
    DateTime: MODES.datetime.placeHolder,
    Time: MODES.time.placeHolder,
  },

  getDateInputPlaceholder: (mode: DateMode): string | undefined => getMode(mode)?.placeHolder,

  formatDate: (mode: DateMode, date: Date, translator: Pick<TextTranslator, 't'>) => {
    const known = getMode(mode);
    return known?.format(date, translator.t(known.formatKey));
  },

  getIconName: (mode: DateMode): string => MODES[mode]?.iconName ?? MODES.date.iconName,
};
