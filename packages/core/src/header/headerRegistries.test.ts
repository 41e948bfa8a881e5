/*
 * Checks the rules by which header actions and bands are merged, kept and ordered. The second test
 * writes to the shared provider, so its `screen` entry outlives it.
 */
import { headerActionsProvider } from './HeaderActionsProvider';
import { HeaderBandHelper } from './HeaderBandHelper';
import { mergeActions } from './mergeActions';

test('actions are merged by key, then put in order', () => {
  const old = [{ key: 'a', order: 10 }];
  const added = [{ key: 'a', order: 30 }, { key: 'c' }];
  // The new `a` is taken out and added again with order 30; `c` then has index 1, hence order 10,
  // and comes first.
  expect(mergeActions(old, added)).toEqual([
    { key: 'c', order: 10 },
    { key: 'a', order: 30 },
  ]);
  expect(mergeActions(old, [])).toBe(old);
});

test('a later registration keeps the actions and clears a record that is gone', () => {
  const actions = [{ key: 'a' }];
  headerActionsProvider.registerModel('screen', { model: 'Move', modelId: 4, actions });
  headerActionsProvider.registerModel('screen', { model: 'Move', modelId: undefined });
  expect(headerActionsProvider.getHeaderOptions('screen')).toEqual({
    model: 'Move',
    modelId: undefined,
    actions,
  });
  // An inherited property name must not pass for a registered screen.
  expect(headerActionsProvider.getHeaderOptions('toString')).toBeNull();
});

test('bands show by order once they are switched on', () => {
  const { registerHeaderBand, filterBands } = HeaderBandHelper;
  const bands = registerHeaderBand([], { key: 'offline', text: 'Offline' });
  // A new band starts with `showIf: false` and order 10, so it stays hidden until switched on.
  expect(filterBands(bands)).toEqual([]);

  const shown = registerHeaderBand(bands, { key: 'offline', showIf: true });
  const both = registerHeaderBand(shown, { key: 'test', order: 0, showIf: true });
  expect(filterBands(both).map(({ key }) => key)).toEqual(['test', 'offline']);
  // `toBe` matters: the same array is what spares a redraw.
  expect(registerHeaderBand(both, { key: 'offline', showIf: true })).toBe(both);
});
