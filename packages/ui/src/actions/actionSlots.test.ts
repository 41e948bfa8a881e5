/*
 * Checks how a list of actions becomes slots, and how those slots decide on folding and fill
 * columns and rows.
 */
import {
  type ActionCardAction,
  getActionColumns,
  getActionRows,
  getActionSlots,
  needsCollapse,
} from './actionSlots';

const small = (iconName: string): ActionCardAction => ({ iconName });
const large: ActionCardAction = { iconName: 'L', large: true };
/**
 * Writes each column or row as one string, with a dash for the second place of a large action.
 */
const names = (groups: (ActionCardAction | null)[][]) =>
  groups.map((group) => group.map((action) => action?.iconName ?? '-').join(''));

// One large action fills two slots, which fit in columns but fold when horizontal. Adding a small
// one makes three and folds both ways.
test.each([
  ['two small', [small('a'), small('b')], false, false],
  ['three small', [small('a'), small('b'), small('c')], true, true],
  ['one large', [large], false, true],
  ['small and large', [small('a'), large], true, true],
  ['hidden ones take no slot', [small('a'), { ...large, hidden: true }], false, false],
])('%s', (_, actions, vertical, horizontal) => {
  const slots = getActionSlots(actions);
  expect(needsCollapse(slots, false)).toBe(vertical);
  expect(needsCollapse(slots, true)).toBe(horizontal);
});

// The large action also ends the open column: b does not go back under a.
test('a large action stands alone in its column', () => {
  expect(names(getActionColumns(getActionSlots([small('a'), large, small('b')])))).toEqual([
    'a',
    'L',
    'b',
  ]);
  expect(names(getActionColumns(getActionSlots([small('a'), small('b'), small('c')])))).toEqual([
    'ab',
    'c',
  ]);
});

// Three slots split at 2, half of 3 rounded up.
test('the first of two rows takes the odd slot', () => {
  expect(names(getActionRows(getActionSlots([small('a'), small('b'), small('c')])))).toEqual([
    'ab',
    'c',
  ]);
  expect(names(getActionRows(getActionSlots([large])))).toEqual(['L', '-']);
});
