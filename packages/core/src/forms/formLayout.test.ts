import type { StoreState } from '../store/StoreState';
import type { FormConfig, FormContentItem } from './FormConfig';
import { readFieldDate, writeFieldDate } from './fieldDates';
import { getConfigItems, isField, sortContent, takeFirstFields } from './formLayout';
import { getZIndex } from './formStacking';
import { getKeyboardType, getWidget } from './getWidget';

const text = { type: 'string' as const };

const drawTree = (items: FormContentItem[]): unknown[] =>
  items.map((item) => (isField(item) ? item.key : { [item.key]: drawTree(item.content ?? []) }));

test.each<[string, FormConfig, unknown[]]>([
  ['order', { fields: { a: text, b: text, c: { ...text, order: 5 } } }, ['a', 'c', 'b']],
  [
    'no root panel',
    { fields: { a: { ...text, parentPanel: 'p' } }, panels: { p: { parent: 'q' } } },
    ['a'],
  ],
  [
    'panels in panels',
    {
      fields: {
        a: text,
        b: { ...text, parentPanel: 'left' },
        c: { ...text, parentPanel: 'top' },
        lost: { ...text, parentPanel: 'nowhere' },
      },
      panels: { top: {}, left: { parent: 'top' }, lostPanel: { parent: 'nowhere' } },
    },
    ['a', { top: [{ left: ['b'] }, 'c'] }],
  ],
  [
    'panels in a circle',
    { fields: { a: text }, panels: { top: {}, p: { parent: 'q' }, q: { parent: 'p' } } },
    ['a', { top: [] }],
  ],
])('lays out a form: %s', (_, config, expected) => {
  expect(drawTree(sortContent(config))).toEqual(expected);
});

test('a form opens with the first fields that the record shows', () => {
  const content = sortContent({
    fields: {
      a: { ...text, hideIf: ({ objectState }) => objectState.isShort },
      b: { ...text, parentPanel: 'top' },
      c: { ...text, parentPanel: 'top' },
      d: text,
    },
    panels: { top: {} },
  });
  const take = (isShort: boolean) => {
    const context = { objectState: { isShort }, storeState: {} as StoreState };
    return drawTree(takeFirstFields(content, context, 2));
  };
  expect(take(true)).toEqual([{ top: ['b', 'c'] }]);
  expect(take(false)).toEqual(['a', { top: ['b'] }]);
});

test('what comes first lies above, and content above its panel', () => {
  const items = getConfigItems({
    fields: {
      a: { ...text, parentPanel: 'top' },
      b: { ...text, parentPanel: 'top' },
      c: { ...text, order: 50 },
    },
    panels: { top: { order: -1 } },
  });
  const [top, a, b, c] = ['top', 'a', 'b', 'c'].map((key) => getZIndex(items, key));
  expect([a > b, b > top, top > c, getZIndex(items, 'none')]).toEqual([true, true, true, 0]);
});

test.each([
  [{ type: 'string', widget: 'custom' }, 'default'],
  [{ type: 'number', widget: 'label' }, 'increment'],
  [{ type: 'boolean', widget: 'star' }, 'checkbox'],
  [{ type: 'number', widget: 'star' }, 'star'],
  [{ type: 'object', widget: 'file' }, 'file'],
  [{ type: 'time' }, 'date'],
  [{ type: 'email', widget: 'password' }, 'default'],
] as const)('%j is drawn by the widget %s', (field, widget) => {
  expect(getWidget(field)).toBe(widget);
});

test('whole numbers get a keyboard without a decimal mark', () => {
  expect(getKeyboardType({ type: 'number', validationOptions: { integer: {} } })).toBe(
    'number-pad',
  );
  expect(getKeyboardType({ type: 'number' })).toBe('decimal-pad');
});

test('a day is stored and read by the calendar of the phone, a time in UTC', () => {
  const lateEvening = new Date(2024, 0, 31, 23, 59);
  const earlyMorning = new Date(2024, 0, 31, 0, 1);
  expect(writeFieldDate('date', lateEvening)).toBe('2024-01-31');
  expect(writeFieldDate('date', earlyMorning)).toBe('2024-01-31');
  expect(readFieldDate('date', '2024-01-31')).toEqual(new Date(2024, 0, 31));

  const storedTime = writeFieldDate('time', lateEvening)!;
  const readTime = readFieldDate('time', storedTime)!;
  expect(storedTime).toBe(lateEvening.toISOString().slice(11));
  expect(readTime.toISOString().slice(11)).toBe(storedTime);
  expect(readTime.toISOString().slice(0, 10)).toBe(new Date().toISOString().slice(0, 10));
  expect(readFieldDate('time', 'soon')).toBeNull();
  expect(writeFieldDate('datetime', null)).toBeNull();
});
