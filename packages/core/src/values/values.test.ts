import { areObjectsEquals, filterChip, filterList, getLastItem, getNextItem } from './lists';
import { fetchJsonField, formatRequestBody, isEmpty, pickFieldsOfObject } from './records';
import {
  checkNullString,
  formatScan,
  formatURL,
  formatVersionString,
  getPlainText,
  isHtml,
  stringNoAccent,
} from './texts';

type Call = [name: string, result: unknown, expected: unknown];

const partner = { name: 'flat', 'partner.name': 'flat', partner: { name: 'nested', city: 'Lyon' } };

test.each<Call>([
  ['checkNullString of white space', checkNullString(' \n\t '), true],
  ['checkNullString of a number', checkNullString(0), true],
  ['formatVersionString', formatVersionString('8.2.5'), 8002005],
  ['formatVersionString, two parts', formatVersionString('8.2'), 8002000],
  ['formatVersionString, a word', formatVersionString('7.1.x'), 7001],
  ['formatVersionString of a number', formatVersionString(8), null],
  ['isHtml of a tag', isHtml('a</p>'), true],
  ['isHtml of a comparison', isHtml('1 < 2'), false],
  [
    'getPlainText',
    getPlainText('<p>2 &lt; 3,<br/><b>b</b>old &#233;</p><p>End</p>'),
    '2 < 3, bold é End',
  ],
  ['stringNoAccent', stringNoAccent('Générée Ÿ œ'), 'Generee Ÿ œ'],
  ['areObjectsEquals finds a text within', areObjectsEquals('Électricité', 'elec'), true],
  ['areObjectsEquals, the other way round', areObjectsEquals('elec', 'Électricité'), false],
  ['areObjectsEquals of two kinds', areObjectsEquals(1, '1'), false],
  ['isEmpty of a list', isEmpty([]), false],
  ['isEmpty of a record', isEmpty({}), true],
  ['fetchJsonField, flat first', fetchJsonField(partner, 'partner?.name'), 'flat'],
  ['fetchJsonField, nested', fetchJsonField(partner, 'partner.city'), 'Lyon'],
  ['fetchJsonField, nothing on the way', fetchJsonField(partner, 'company.id'), undefined],
  [
    'pickFieldsOfObject',
    pickFieldsOfObject({ id: 1, version: 2, ...partner }, ['partner.city']),
    { id: 1, version: 2, 'partner.city': 'Lyon' },
  ],
  ['formatScan', formatScan('4006381333931', 'EAN_13'), '400638133393'],
  ['formatScan of another type', formatScan('4006381333931', 'ean-13'), '4006381333931'],
  ['formatScan, switched off', formatScan('4006381333931', 'EAN_13', false), '4006381333931'],
  ['formatURL', formatURL('yav.example//app/login.jsp#/'), 'yav.example/app/'],
  ['formatURL of a page', formatURL('yav.example/app/#/ds/orders?x=1'), 'yav.example/app/'],
  ['formatURL of a blank', formatURL(' '), ''],
  [
    'formatRequestBody',
    formatRequestBody({ qty: 0, partner: { id: 5, name: 'A' }, note: null }, 'data'),
    {
      formattedData: { qty: 0, partner: { id: 5 }, note: null },
      matchers: { 'data.qty': 'qty', 'data.partner': 'partner', 'data.note': 'note' },
    },
  ],
  ['formatRequestBody of nothing', formatRequestBody({}), { formattedData: null, matchers: {} }],
  ['filterChip compares strictly', filterChip([{ status: 1 }], [{ key: '1' }], 'status'), []],
])('%s', (_name, result, expected) => {
  expect(result).toEqual(expected);
});

test('filterList takes the items that meet every criterion', () => {
  const list = [
    { id: 1, product: { name: 'Écrou' }, stock: { name: 'Paris' } },
    { id: 2, product: { name: 'Vis' }, stock: null },
  ];
  const ids = (found: { id: number }[]) => found.map(({ id }) => id);

  expect(filterList(list, 'product', 'name', '')).toBe(list);
  expect(ids(filterList(list, 'product', 'name', 'ecr'))).toEqual([1]);
  expect(ids(filterList(list, ['product', 'stock'], ['name', 'name'], ['', 'par']))).toEqual([1]);
  expect(() => filterList(list, ['product'], ['name', 'name'], ['a'])).toThrow(
    'Filter criteria params length condition is not fulfilled',
  );
});

test('the last and the next item are those nearest to now', () => {
  const dates = ['2000-01-01', '2001-01-01T10:00:00', '2001-01-01T10:00:00', 'soon', '2999-01-01'];
  const list = [...dates, '2998-01-01'].map((date, id) => ({ id, date }));

  expect(getLastItem(list, 'date')!.id).toBe(1);
  expect(getNextItem(list, 'date')!.id).toBe(5);
  expect(getNextItem([], 'date')).toBeNull();
});
