/*
 * Follows one provider through a replacement, an addition and a reset, and checks both what a
 * subscriber hears and what the provider holds.
 */
import { uncheckedText } from '../translations/TextTable';
import { modulesProvider } from './modulesProvider';

test('a module takes the place of the one of its name, else the last place', () => {
  const heard = jest.fn();
  modulesProvider.init([{ name: 'Auth' }, { name: 'app-stock' }]);
  // Kept to show that registering builds a new array and leaves a list handed out earlier as it
  // was.
  const before = modulesProvider.getModules();
  modulesProvider.registerCallback(heard);

  modulesProvider.registerModule({ name: 'Auth', title: uncheckedText('new') });
  modulesProvider.registerModule({ name: 'app-webview' });
  // Before the reset, so that the subscriber hears two lists and not the empty third one.
  modulesProvider.unregisterCallback(heard);
  modulesProvider.init();

  expect(heard.mock.calls.map(([modules]) => modules)).toEqual([
    [{ name: 'Auth', title: 'new' }, { name: 'app-stock' }],
    [{ name: 'Auth', title: 'new' }, { name: 'app-stock' }, { name: 'app-webview' }],
  ]);
  expect(before).toEqual([{ name: 'Auth' }, { name: 'app-stock' }]);
  expect(modulesProvider.getModules()).toEqual([]);
});
