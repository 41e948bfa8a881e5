import { transformData } from './transformData';

test.each([
  ['text before number', [{ label: 'A', count: '12.5 h' }], [{ label: 'A', value: 12.5 }]],
  ['a second number as label', [{ total: 4, year: 2024 }], [{ label: 2024, value: 4 }]],
  ['a text that begins with a number', [{ day: '7 Jan', n: 10 }], [{ label: 10, value: 7 }]],
  [
    'a value that cannot be read',
    [
      { client: 'A', n: 1 },
      { client: 'B', n: null },
    ],
    [
      { label: 'A', value: 1 },
      { label: 'B', value: 0 },
    ],
  ],
  ['no rows', [], []],
  ['no list', undefined, []],
])('%s', (_, rows, dataset) => {
  expect(transformData(rows)).toEqual([dataset]);
});

test.each([[[{ total: 4 }]], [[{ name: 'A', city: 'B' }]]])('%j has no axes', (rows) => {
  expect(() => transformData(rows)).toThrow('keys for value and label');
});
