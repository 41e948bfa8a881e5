import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { useMemo } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { httpApiProvider } from '../server/HttpApiProvider';
import { storage } from '../storage/storage';
import { configI18n } from '../translations/configI18n';
import { i18nProvider } from '../translations/i18nProvider';
import { uncheckedText } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { Translator } from './Translator';

const drawings = jest.fn();

function Greeting() {
  const { t } = useTranslator();
  drawings();
  // What depends on `t` alone has to follow the language, too.
  return <Text>{useMemo(() => t(uncheckedText('Greeting')), [t])}</Text>;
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
      { lng: 'fr', translationsObject: { Greeting: 'Bonjour', Farewell: 'Adieu' } },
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

  drawings.mockClear();
  await act(async () => {
    i18nProvider.i18n.addTexts('fr', { Greeting: 'Coucou' });
    i18nProvider.i18n.addTexts('de', { Greeting: 'Hallo' });
    i18nProvider.i18n.changeLanguage('fr');
  });
  expect(drawings).not.toHaveBeenCalled();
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
