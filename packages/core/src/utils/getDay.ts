/*
 * Translates the local weekday; DAYS has to start with Sunday, which Date counts as 0.
 */
import type { TextTranslator } from '../translations/i18nProvider';

const DAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

export const getDay = (date: Date, translator: Pick<TextTranslator, 't'>): string =>
  translator.t(`Base_Day_${DAYS[date.getDay()]}`);
