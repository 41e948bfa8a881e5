import { storage } from './storage';

test.each([
  ['a text that is valid JSON comes back parsed', '42', 42],
  ['any other text comes back as it is', 'https://yav.example/', 'https://yav.example/'],
  ['a list', [{ id: 1 }], [{ id: 1 }]],
  ['an empty record', {}, {}],
])('%s', (_case, value, readBack) => {
  storage.setItem('key', value);
  expect(storage.getItem('key')).toEqual(readBack);
});

test('a removed key and one never written give nothing', () => {
  storage.setItem('key', 'value');
  storage.deleteItem('key');

  expect(storage.contains('key')).toBe(false);
  expect(storage.getItem('key')).toBeUndefined();
  expect(storage.getItem('never written')).toBeUndefined();
});
