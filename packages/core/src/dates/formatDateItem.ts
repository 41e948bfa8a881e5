import type { TextTranslator } from '../translations/i18nProvider';
import { formatDate } from '../utils/formatDate';
import { formatDateTime } from '../utils/formatDateTime';
import { isDateTime } from '../utils/isDateTime';

export const formatDateItem = (value: string, translator: Pick<TextTranslator, 't'>): string =>
  isDateTime(value)
    ? formatDateTime(value, translator.t('Base_DateTimeFormat'))
    : formatDate(value, translator.t('Base_DateFormat'));
