import { formatDate } from './dates';
import { File } from './files';
import { getFromList, getItemsFromList, replace } from './lists';
import { formatNumber, roundHalf, roundInteger, toFixedText, unformatNumber } from './numbers';

it.each([
  [3, 2, '3.00'],
  ['3.456', 2, '3.46'],
  [0.125, 2, '0.13'],
  [1.005, 2, '1.00'],
  [2.5, 0, '3'],
  ['12,5', 2, '12.00'],
  ['7kg', 2, '7.00'],
  ['', 2, '0.00'],
  [undefined, 0, '0'],
  ['on request', 2, 'on request'],
  [Number.NaN, 2, '0.00'],
])('writes %p with %p decimals', (value, decimals, text) => {
  expect(toFixedText(value, decimals)).toBe(text);
});

it.each([
  [999, '.', ' ', '999.00'],
  [1000, '.', ' ', '1 000.00'],
  ['1234567.891', ',', '.', '1.234.567,89'],
  [-123, '.', ' ', '-123.00'],
  [-123456, '.', ',', '-123,456.00'],
  [1000, '.', '$&', '1$&000.00'],
  [null, '.', ' ', '0.00'],
  ['on request', '.', ' ', 'on request'],
  [Number.NaN, '.', ' ', '0.00'],
])('groups the thousands of %p', (value, decimalSpacer, thousandSpacer, text) => {
  expect(formatNumber(value, decimalSpacer, thousandSpacer)).toBe(text);
});

it('leaves the decimal spacer out where there are no decimals', () => {
  expect(formatNumber('1500.5', ',', ' ', (value) => toFixedText(value, 0))).toBe('1 501');
});

it.each([
  ['1 500,50', ',', ' ', '1500.50'],
  ['1,500.50', '.', ',', '1500.50'],
  [1500, '.', ' ', '0'],
])('reads %p back', (text, decimalSpacer, thousandSpacer, plain) => {
  expect(unformatNumber(text, decimalSpacer, thousandSpacer)).toBe(plain);
});

it('finds items by number or text, and by 0', () => {
  const list = [{ id: '5' }, { id: 0 }, { id: null }];
  expect(getFromList(list, 'id', 5)).toBe(list[0]);
  expect(getFromList(list, 'id', 0)).toBe(list[1]);
  expect(getFromList(list, 'id', '')).toBeUndefined();
  expect(getItemsFromList(list, 'id', [{ id: 0 }, { id: 0 }])).toEqual([{ id: 0 }, { id: 0 }]);
  expect(replace(list, { id: 9 }, { id: 1 }, 'id')).toEqual([{ id: '5' }, { id: 0 }, { id: null }]);
});

it('rounds scores', () => {
  expect([1.25, 1.75, -1.25].map(roundHalf)).toEqual([1.5, 2, -1]);
  expect([2.5, 2.51, -1.5].map(roundInteger)).toEqual([2, 3, -2]);
});

it('writes a date without a time as that day, wherever the phone is, and no date as none', () => {
  expect(formatDate('2024-03-05', 'DD/MM/YYYY')).toBe('05/03/2024');
  expect(formatDate('nonsense', 'MM/DD/YYYY')).toBe('');
});

it.each([
  ['a.b.zip', 'file-earmark-zip-fill'],
  ['SCAN.PDF', 'file-earmark-fill'],
  ['pdf', 'file-earmark-pdf-fill'],
  [undefined, 'file-earmark-fill'],
])('gives %p its icon', (name, icon) => {
  expect(File.getFileIcon(name)).toBe(icon);
});
