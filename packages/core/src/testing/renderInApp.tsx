import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configure, render } from '@testing-library/react-native';
import { ConfigProvider, OutsideAlerterProvider } from '@yav/ui';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { configGlobalStore } from '../application/configGlobalStore';
import { mergeReducers, mergeTranslations } from '../application/mergeModules';
import { Header } from '../drawer/Header';
import type { Module, ModuleScreen } from '../modules/Module';
import { mergeModuleModels } from '../modules/mergeModuleModels';
import type { StoreState } from '../store/StoreState';
import { configI18n } from '../translations/configI18n';
import { authModule } from '../userArea/authModule';
import { type ServerScript, serveRequests } from './serveRequests';

type Surroundings = {
  /** Their slices, texts, selections and field lists are there, and their screens can be opened. */
  modules?: Module[];
  /** What the store holds at first, beside what its slices start with. */
  state?: { [Slice in keyof StoreState]?: Partial<StoreState[Slice]> };
  server?: ServerScript;
  /** The modules' screens are drawn below their headers. */
  hasHeaders?: boolean;
};

// The first drawing of a file reads the libraries: slow on a machine that is busy.
configure({ asyncUtilTimeout: 10_000 });

/** Whoever tests a screen may do everything, unless the test says otherwise. */
const ADMINISTRATOR = { auth: { userId: 1 }, user: { user: { id: 1, code: 'admin' } } };

function createStore(modules: Module[], state: Record<string, object>) {
  const reducers = mergeReducers(modules);
  const initial: Record<string, any> = configGlobalStore(reducers).getState();
  const slices = Object.entries(state).map(([key, given]) => [key, { ...initial[key], ...given }]);
  return configGlobalStore(reducers, { ...initial, ...Object.fromEntries(slices) });
}

const Stack = createStackNavigator();

/**
 * Draws a screen as the app does: in English, above a store, with the screens of its modules to go
 * to and a server that answers by script (nothing found, where the script is silent).
 */
export async function renderInApp(
  element: ReactElement,
  { modules = [], state = {}, server = {}, hasHeaders = false }: Surroundings = {},
) {
  const appModules = [authModule, ...modules];
  const requests = serveRequests(server);
  mergeModuleModels(appModules);
  configI18n({ resources: mergeTranslations(appModules) });
  const store = createStore(appModules, { ...ADMINISTRATOR, ...state });
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
  const screens: [string, ModuleScreen][] = Object.entries(
    Object.assign({}, ...appModules.map((module) => module.screens)),
  );

  const view = await render(
    <Provider store={store}>
      <ConfigProvider>
        <OutsideAlerterProvider>
          <NavigationContainer ref={navigation}>
            <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
              <Stack.Screen name="TestedScreen">{() => element}</Stack.Screen>
              {screens.map(([name, screen]) => (
                <Stack.Screen
                  key={name}
                  name={name}
                  getComponent={() => screen.component}
                  options={{
                    headerShown: hasHeaders,
                    header: () => (
                      <Header mainScreen={false} title={screen.title} actionID={screen.actionID} />
                    ),
                  }}
                />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </OutsideAlerterProvider>
      </ConfigProvider>
    </Provider>,
  );
  return {
    ...view,
    store,
    /** What was sent, in its order. */
    requests,
    navigation,
    /** The screen in front, with its parameters. */
    getRoute: () => {
      const { name, params } = navigation.getCurrentRoute() ?? {};
      return { name, params };
    },
  };
}
