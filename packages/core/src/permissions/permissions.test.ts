/*
 * Checks the rights from the server's entries to the answer of a lookup, then the reducer's
 * handling of a change of user. The lookups run on formatted entries, so formatting and lookup are
 * tested together.
 */
import { formatMetaPermissions, formatPermissions } from './formatPermissions';
import { hasFieldPermission, hasPermission } from './hasPermission';
import { fetchAllPermissions, permissionReducer } from './permissionSlice';

const MODEL = 'com.app.stock.Move';
const read = (object: string) => ({ object, canRead: true });
const all = (object: string) => ({ ...read(object), canWrite: true });

// Each row gives a title, the entries and whether MODEL may be written. In the second, 'com.*'
// with reading alone beats the closer 'com.app.stock.*' that would allow writing.
test.each([
  ['the exact name beats a wildcard', [all('com.app.*'), read(MODEL)], false],
  ['the widest wildcard comes first', [read('com.*'), all('com.app.stock.*')], false],
  ['entries of one model add up', [read(MODEL), { object: MODEL, canWrite: true }], true],
  ['a model without an entry is denied', [all('com.app.sale.Order')], false],
])('%s', (_, entries, canWrite) => {
  expect(hasPermission(formatPermissions(entries), MODEL).canWrite).toBe(canWrite);
});

test('the first rule of a field counts, and a field without one is free', () => {
  const metaPermission = { object: MODEL };
  // The two rules for 'note' contradict each other to show which one counts; the one for 'lost'
  // has no parent.
  const rules = formatMetaPermissions([
    { field: 'note', canRead: true, canWrite: false, metaPermission },
    { field: 'note', canRead: true, canWrite: true, metaPermission },
    { field: 'lost', canRead: false, canWrite: false, metaPermission: null },
  ]);
  expect(hasFieldPermission(rules, MODEL, 'note').canWrite).toBe(false);
  // The rule that forbids writing was dropped while formatting, so the field counts as one without
  // a rule.
  expect(hasFieldPermission(rules, MODEL, 'lost').canWrite).toBe(true);
});

test('the rights of one user never serve the next', () => {
  const answer = (userId: number) =>
    fetchAllPermissions.fulfilled([all(MODEL)], 'request', { userId }, { outcome: 'done' });
  // The state after a complete fetch for user 1, from which both cases below start.
  const ann = permissionReducer(
    permissionReducer(undefined, fetchAllPermissions.pending('request', { userId: 1 })),
    answer(1),
  );
  expect(ann.modelsPermissions[MODEL].canWrite).toBe(true);

  const bob = permissionReducer(ann, fetchAllPermissions.pending('request', { userId: 2 }));
  // Starting the fetch for user 2 has emptied the rights, and a late reply for user 1 doesn't
  // bring them back.
  expect(permissionReducer(bob, answer(1)).modelsPermissions).toEqual({});

  // Fulfilled, yet refused: the rights that user 1 already holds must survive it.
  const failed = fetchAllPermissions.fulfilled(null, 'r', { userId: 1 }, { outcome: 'refused' });
  expect(permissionReducer(ann, failed)).toEqual(ann);
});
