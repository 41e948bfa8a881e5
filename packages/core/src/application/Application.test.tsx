import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Module } from '../modules/Module';
import { modulesProvider } from '../modules/modulesProvider';
import { getObjectFields } from '../server/ObjectFieldsProvider';
import { schemaContructor as schema } from '../server/schemaContructor';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { Application } from './Application';
import type { ContextedApplicationProps } from './ContextedApplication';

// What the app shows at first: by then everything that a login needs must stand.
function MockFirstScreen({ isComplete, onDrawn }: ContextedApplicationProps) {
  const translator = useTranslator();
  const colour = useSelector((state: any) => state.colour);
  const fields = getObjectFields('auth_user').includes('employee');
  const text = `${translator.t('Base_Save')} ${colour} ${fields} ${isComplete}`;
  return <Text onPress={onDrawn}>{text}</Text>;
}
jest.mock('./ContextedApplication', () => ({ ContextedApplication: MockFirstScreen }));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));

const moduleOf = (name: string): Module => ({
  name,
  translations: { en: { Base_Save: `Save ${name}` } },
  reducers: { colour: () => name },
  models: { objectFields: { auth_user: schema.object({ employee: schema.subObject() }) } },
});

test('texts, slices and field lists of all modules stand before the first screen', async () => {
  await render(
    <Application
      modules={[moduleOf('red'), moduleOf('blue')]}
      mainMenu="auth_menu_user"
      version="1"
    />,
  );
  expect(screen.getByText('Save blue blue true true')).toBeTruthy();
});

test('modules that come later join what runs, once', async () => {
  const loadModules = jest
    .fn(async () => [moduleOf('red'), moduleOf('blue')])
    .mockRejectedValueOnce(new Error('Network Error'));
  await render(<Application modules={loadModules} mainMenu="auth_menu_user" version="1" />);
  expect(loadModules).not.toHaveBeenCalled();
  // A quick user is logged in by now, and the server has told his menus.
  await act(() => modulesProvider.registerModule({ name: 'app-dashboard' }));

  jest.useFakeTimers();
  await fireEvent.press(screen.getByText(/^Save undefined .* false$/));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await fireEvent.press(screen.getByText('Save blue blue true true'));
  expect(loadModules).toHaveBeenCalledTimes(2);
  const names = modulesProvider.getModules().map(({ name }) => name);
  expect(names).toEqual(['Auth', 'red', 'blue', 'app-dashboard']);
});
