/*
 * Runs the real `Navigator` with a fixed store and small modules, and checks what a user and the
 * quick actions get to see. The tests press through the drawer as a user would, while `report`
 * holds what `activeScreenProvider` told last. They cover keeping a menu's open screens, modules
 * that register late, a screen that fails to draw and the notices that replace the menus.
 * `modulesProvider` is shared by the tests, so each starts by filling it again.
 */
import { uncheckedText } from '../translations/TextTable';
import 'react-native-gesture-handler/jestSetup';
import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@yav/ui';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import type { Module } from '../modules/Module';
import { modulesProvider } from '../modules/modulesProvider';
import { uncheckedScreen } from '../screens/ScreenParams';
import { useNavigation } from '../screens/useNavigation';
import { activeScreenProvider } from '../toolbox/activeScreenProvider';
import { useContextRegister } from '../toolbox/useContextRegister';
import { Navigator } from './Navigator';

// Has the same name as the first module below, and a default menu, so pressing "User" opens the
// profile at once.
jest.mock('../userArea/authModule', () => ({
  authModule: {
    name: 'Auth',
    title: 'User',
    icon: 'person-fill',
    menus: { user: { isDefault: true } },
  },
}));
jest.mock('../recordTools/coreScreens', () => ({ coreScreens: {} }));
jest.mock('../recordTools/HeaderOptionsMenu', () => ({ HeaderOptionsMenu: () => null }));
// The drawer's gestures run on a thread that only a phone has.
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('./useStartFetches', () => ({ useStartFetches: () => {} }));

const MODEL = 'Product';
const productContext = { models: [{ model: MODEL, id: 5 }] };
/**
 * Counts mounts of the product screen: its effect has no dependencies, so a second call means that
 * the screen was started again.
 */
const starts = jest.fn();

function ProductScreen() {
  useContextRegister(productContext);
  useEffect(() => starts(), []);
  return <Text>product five</Text>;
}

function ListScreen() {
  // `PRODUCT` is declared further down, which works because it is read only at a press, long after
  // the file has loaded.
  const navigation = useNavigation();
  return <Text onPress={() => navigation.navigate(PRODUCT)}>open product</Text>;
}

const LIST = uncheckedScreen('ListScreen');
const PRODUCT = uncheckedScreen('ProductScreen');
const BOARD = uncheckedScreen('Board');

/**
 * Read at each drawing of the board, so a test can break the screen and mend it while the app is
 * running.
 */
let isBroken = false;
function BoardScreen() {
  if (isBroken) throw new Error('no such figure');
  return <Text>figures</Text>;
}
const UserScreen = () => <Text>profile</Text>;

/**
 * Stock has no default menu, so the tests press an entry after the module. Sale declares no
 * screens and refers to one of Stock's.
 */
const modules: Module[] = [
  {
    name: 'Auth',
    title: uncheckedText('User'),
    menus: { user: { title: uncheckedText('Profile'), screen: 'UserScreen', isDefault: true } },
    screens: { UserScreen: { title: uncheckedText('Profile'), component: UserScreen } },
  },
  {
    name: 'app-stock',
    title: uncheckedText('Stock'),
    menus: {
      products: { title: uncheckedText('Products'), screen: LIST },
      heading: { separator: true },
    },
    screens: {
      [LIST]: { title: uncheckedText('Products'), component: ListScreen },
      [PRODUCT]: { title: uncheckedText('Product'), component: ProductScreen },
    },
  },
  {
    name: 'app-sale',
    title: uncheckedText('Sale'),
    menus: { orders: { title: uncheckedText('Orders'), screen: LIST } },
  },
];

/**
 * Names no minimum version, so the version check that `openApp` activates lets 8.2.5 through.
 */
const state = {
  auth: { appVersion: '8.2.5', token: 'x', userId: 1 },
  appConfig: { loadingConfig: false },
  metaModule: { metaModules: [] },
};

/**
 * The reducer ignores actions and returns the same state, so nothing dispatched can change a
 * test's conditions.
 */
const openApp = (storeState: object = state) =>
  render(
    <Provider store={configureStore({ reducer: () => storeState })}>
      <NavigationContainer>
        <Navigator
          mainMenu="user"
          onRefresh={jest.fn()}
          versionCheckConfig={{ activate: true, android: '', ios: '' }}
        />
      </NavigationContainer>
    </Provider>,
  );

/**
 * The closed drawer is hidden from screen readers, and a query by role would skip its buttons
 * without `includeHiddenElements`.
 */
const press = (name: string) =>
  fireEvent.press(screen.getByRole('button', { name, includeHiddenElements: true }));

let report: any;
const follow = (latest: unknown) => {
  report = latest;
};

beforeEach(() => {
  jest.useFakeTimers();
  starts.mockClear();
  modulesProvider.init(modules);
  // Registered and unregistered as the same function, so no callback is left behind for the next
  // test.
  activeScreenProvider.registerCallback(follow);
});
afterEach(() => activeScreenProvider.unregisterCallback(follow));

async function openProduct() {
  await openApp();
  await press('Stock');
  await press('Products');
  await fireEvent.press(screen.getByText('open product'));
  expect(screen.getByText('product five')).toBeTruthy();
}

test('quick actions lose a record when the drawer shows another menu, and get it back with it', async () => {
  await openProduct();
  expect(report).toMatchObject({ screenName: 'ProductScreen', screenContext: productContext });

  await press('User');
  // The product screen stays open in its stack behind the drawer's other route; its context must
  // not be reported while it is there.
  expect(report).toMatchObject({ screenName: 'UserScreen', screenContext: undefined });

  await press('Stock');
  await press('Products');
  // Not the list that the entry names as its screen, but the product left open on top of it.
  expect(report).toMatchObject({ screenName: 'ProductScreen', screenContext: productContext });
});

test('a module that registers later adds its screens without restarting the open ones', async () => {
  await openProduct();
  await act(async () =>
    modulesProvider.registerModule({
      name: 'app-dashboard',
      menus: {
        board: { title: uncheckedText('Board'), screen: BOARD, parent: 'app-stock', order: -10 },
      },
      screens: { [BOARD]: { title: uncheckedText('Board'), component: BoardScreen } },
    }),
  );
  // Still the one call from `openProduct`: the new screens joined the navigator without mounting
  // the product again.
  expect(starts).toHaveBeenCalledTimes(1);
  expect(report.screenContext).toEqual(productContext);

  // `parent` puts the entry among Stock's menus, and Stock is still active, so no module has to be
  // pressed first.
  await press('Board');
  expect(screen.getByText('figures')).toBeTruthy();
});

test('a screen that fails to draw leaves the others alone, and is drawn again on demand', async () => {
  // React logs an error thrown while drawing; the mock keeps this expected one out of the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  isBroken = true;
  // Registers the name `app-sale` again before the app opens, this time with the board as its
  // menu.
  modulesProvider.registerModule({
    name: 'app-sale',
    title: uncheckedText('Sale'),
    menus: { board: { title: uncheckedText('Board'), screen: BOARD } },
    screens: { [BOARD]: { title: uncheckedText('Board'), component: BoardScreen } },
  });
  await openProduct();
  await press('Sale');
  await press('Board');
  expect(screen.getByText('no such figure')).toBeTruthy();
  await press('Stock');
  await press('Products');
  expect(screen.getByText('product five')).toBeTruthy();

  // Mending the cause isn't enough: the test comes back to the failed screen and has to press the
  // reload button before the figures appear.
  isBroken = false;
  await press('Sale');
  await press('Board');
  await press('RELOAD SCREEN');
  expect(screen.getByText('figures')).toBeTruthy();
});

// In the first case 8.2.5 is also below 9.0.0, yet the missing modules win. The second needs
// versions compared by number: as plain text, "8.2.5" would come after "8.10.0" and the app would
// pass as new enough.
test.each([
  ['has no module for this user', [], '9.0.0', 'Base_NoAppConfigured'],
  ['is older than the server allows', modules, '8.10.0', 'Base_MinimalRequiredVersion'],
])('an app that %s only says so', async (_, offered, minimalRequiredMobileAppVersion, message) => {
  modulesProvider.init(offered);
  await openApp({ ...state, appConfig: { mobileSettings: { minimalRequiredMobileAppVersion } } });
  expect(screen.getByText(message, { includeHiddenElements: true })).toBeTruthy();
  // The notice must replace the modules, not stand above them, so even a hidden "Stock" would fail
  // the test.
  expect(screen.queryByText('Stock', { includeHiddenElements: true })).toBeNull();
});
