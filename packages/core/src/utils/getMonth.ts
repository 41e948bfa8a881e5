/*
 * Translates the local month through a key such as "Base_Month_Jan"; MONTHS follows Date, which
 * counts January as 0.
 */
import type { TextTranslator } from '../translations/i18nProvider';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

export const getMonth = (date: Date, translator: Pick<TextTranslator, 't'>): string =>
  translator.t(`Base_Month_${MONTHS[date.getMonth()]}`);
