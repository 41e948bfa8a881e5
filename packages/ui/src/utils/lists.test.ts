import { sortByOrder } from './lists';

const names = (list: { name: string; order?: number | null }[]) =>
  sortByOrder(list).map(({ name }) => name);

test('an order slots an entry between two others, ties keep the order of the list', () => {
  expect(names([{ name: 'A' }, { name: 'B' }, { name: 'C', order: 5 }])).toEqual(['A', 'C', 'B']);
  expect(
    names([
      { name: 'A', order: 10 },
      { name: 'B', order: null },
      { name: 'C', order: 0 },
    ]),
  ).toEqual(['C', 'A', 'B']);
});

test('what is not a list counts as empty', () => {
  expect(sortByOrder(null)).toEqual([]);
});
