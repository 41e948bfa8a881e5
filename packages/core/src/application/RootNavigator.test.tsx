import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { HeaderBandList } from '../header/HeaderBandList';
import { HeaderBandProvider } from '../header/HeaderBandProvider';
import { modulesProvider } from '../modules/modulesProvider';
import { processProvider } from '../processes/processProvider';
import { logout, updateAuthState } from '../session/authSlice';
import { authModule } from '../userArea/authModule';
import { configGlobalStore } from './configGlobalStore';
import { mergeReducers } from './mergeModules';
import { RootNavigator } from './RootNavigator';

jest.mock('../drawer/Navigator', () => ({ Navigator: () => null }));
jest.mock('../session/LoginScreen', () => ({ LoginScreen: () => null }));

test('the bands of a session go with it', async () => {
  modulesProvider.init([authModule]);
  const store = configGlobalStore(mergeReducers([authModule]));
  await render(
    <Provider store={store}>
      <HeaderBandProvider>
        <NavigationContainer>
          <HeaderBandList />
          <RootNavigator modules={[authModule]} mainMenu="" onRefresh={() => {}} refreshCount={0} />
        </NavigationContainer>
      </HeaderBandProvider>
    </Provider>,
  );
  const login = { logged: true, userId: 1, applicationMode: 'dev' };
  await act(async () => void store.dispatch(updateAuthState(login)));
  await act(async () => processProvider.setNumberRunningProcess(1));
  const bands = [/^Auth_Dev_Mode/, 'Base_Loader_ProccessesInBackground'];
  for (const band of bands) expect(screen.getByText(band)).toBeTruthy();

  await act(async () => void (await store.dispatch(logout())));
  for (const band of bands) expect(screen.queryByText(band)).toBeNull();
  await act(async () => processProvider.setNumberRunningProcess(0));
});
