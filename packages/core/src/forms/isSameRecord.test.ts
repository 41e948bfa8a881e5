/*
 * Pins down what counts as an edit: null equals an absent key, while false differs from true and 0
 * from nothing.
 */
import { isSameRecord } from './isSameRecord';

test.each([
  [
    'a field that was filled and emptied again',
    { name: 'Léa' },
    { name: 'Léa', email: null },
    true,
  ],
  ['an emptied field', { email: 'lea@post.example' }, { email: null }, false],
  ['a switch that was turned off', { isOpen: true }, { isOpen: false }, false],
  ['a zero in an empty field', {}, { qty: 0 }, false],
])('%s', (_, before, after, isSame) => {
  expect(isSameRecord(before, after)).toBe(isSame);
});
