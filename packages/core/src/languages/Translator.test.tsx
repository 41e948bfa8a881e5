import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { httpApiProvider } from '../server/HttpApiProvider';
import { storage } from '../storage/storage';
import { configI18n } from '../translations/configI18n';
import { useTranslator } from '../translations/useTranslator';
import { Translator } from './Translator';

function Greeting() {
  return <Text>{useTranslator().t('Greeting')}</Text>;
}

const createStore = () =>
  configureStore({
    reducer: {
      user: (state = {}, action: any) => (action.type === 'user' ? action.payload : state),
    },
  });

const userOf = (code: string) => ({
  type: 'user',
  payload: { user: { localization: { code, language: { code } } } },
});

beforeEach(() => {
  storage.clearAll();
  configI18n({
    resources: [
      { lng: 'en', translationsObject: { Greeting: 'Hello' } },
      { lng: 'fr', translationsObject: { Greeting: 'Bonjour' } },
    ],
  });
});

async function renderApp() {
  const store = createStore();
  await render(
    <Provider store={store}>
      <Translator />
      <Greeting />
    </Provider>,
  );
  return store;
}

test('the user gets their language at once, and the texts of the server when they arrive', async () => {
  let answer = (_reply: any) => {};
  jest
    .spyOn(httpApiProvider, 'get')
    .mockReturnValue(new Promise((resolve) => (answer = resolve)) as any);
  const store = await renderApp();
  expect(screen.getByText('Hello')).toBeTruthy();

  await act(async () => store.dispatch(userOf('fr')));
  expect(screen.getByText('Bonjour')).toBeTruthy();

  const translation = [
    { key: 'Greeting', value: 'Salut' },
    { key: 'Greeting', value: 'Coucou' },
  ];
  await act(async () => answer({ data: { translation } }));
  expect(screen.getByText('Coucou')).toBeTruthy();
  expect(storage.getItem('language.fr')).toEqual({ Greeting: 'Coucou' });
});

test('without the server the stored texts serve, and nothing is stored', async () => {
  jest.spyOn(httpApiProvider, 'get').mockRejectedValue(new Error('offline'));
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'trace').mockImplementation();
  storage.setItem('language.fr', { Greeting: 'Salut' });

  const store = await renderApp();
  await act(async () => store.dispatch(userOf('fr')));

  expect(screen.getByText('Salut')).toBeTruthy();
  expect(storage.getItem('language.fr')).toEqual({ Greeting: 'Salut' });
  expect(warn).toHaveBeenCalledWith('ERROR : Failed to fetch translations from webapp');
});
