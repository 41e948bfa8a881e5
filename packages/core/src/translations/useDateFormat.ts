import { useCallback } from 'react';
import { type DateValue, formatDate } from '../values/calendar';
import { useTranslator } from './useTranslator';

/** Writes days as the user's language does; an empty text for none. */
export function useDateFormat(): (day?: DateValue | null) => string {
  const { t } = useTranslator();
  return useCallback((day) => formatDate(day, t('Base_DateFormat')), [t]);
}
