/*
 * Compares the English and French core tables, so that a text added to one cannot be forgotten in
 * the other.
 */
import { coreTranslations } from './coreTranslations';

/**
 * Sorted, because a translation may need its placeholders in another order.
 */
const placeholders = (text: string) => (text.match(/{{.*?}}/g) ?? []).sort();

test('both languages hold the same keys, each with the same placeholders', () => {
  const [en, fr] = [coreTranslations.en(), coreTranslations.fr()];

  expect(Object.keys(fr).sort()).toEqual(Object.keys(en).sort());
  for (const key of Object.keys(en) as (keyof typeof en)[]) {
    // The key stands in both arrays so that a failure names the text concerned.
    expect([key, placeholders(fr[key])]).toEqual([key, placeholders(en[key])]);
    expect([key, en[key] !== '' && fr[key] !== '']).toEqual([key, true]);
  }
});
