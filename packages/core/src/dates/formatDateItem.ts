import type { TextTranslator } from '../translations/i18nProvider';
import { formatDate, formatDateTime, isDateTime } from '../values/calendar';

export const formatDateItem = (value: string, translator: Pick<TextTranslator, 't'>): string =>
  isDateTime(value)
    ? formatDateTime(value, translator.t('Base_DateTimeFormat'))
    : formatDate(value, translator.t('Base_DateFormat'));
