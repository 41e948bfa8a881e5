import { NavigationContainer } from '@react-navigation/native';
import { BlockInteractionMessage, LoadingIndicator } from '@yav/ui';
import { useCallback, useDeferredValue, useEffect, useState } from 'react';
import { Toast } from '../device/Toast';
import { HeaderBandList } from '../header/HeaderBandList';
import { Translator } from '../languages/Translator';
import type { Module } from '../modules/Module';
import { SafeAreas } from '../platform/SafeArea';
import { Camera } from '../scanning/Camera';
import { Scanner } from '../scanning/Scanner';
import type { ScreenComponent } from '../screens/ScreenComponent';
import { httpApiProvider } from '../server/HttpApiProvider';
import { RouterProvider } from '../server/RouterProvider';
import type { NavigatorConfiguration } from '../session/AppConfiguration';
import { setAppVersion } from '../session/authSlice';
import { getActiveUserInfo } from '../session/getActiveUserInfo';
import { useDispatch } from '../store/useDispatch';
import { GlobalToolBox } from '../toolbox/GlobalToolBox';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorScreen } from './ErrorScreen';
import { RootNavigator } from './RootNavigator';

type ContextedApplicationProps = {
  modules: Module[];
  mainMenu: string;
  version: string;
  configuration?: NavigatorConfiguration;
  customLoginPage?: ScreenComponent;
  /** Called when the user sees the way in, or the app itself. */
  onDrawn?: () => void;
};

const fetchUserId = async () => (await getActiveUserInfo()).userId;

const putReport = ({ additionalURL, data }: { additionalURL: string; data: unknown }) =>
  httpApiProvider.put({ url: additionalURL, data: { data } });

// Asked anew for each report: before the login no server could be asked which path it knows.
const findTracePath = async () => (await RouterProvider.get('TraceBack')) ?? '';

export function ContextedApplication({
  modules,
  mainMenu,
  version,
  configuration,
  customLoginPage,
  onDrawn,
}: ContextedApplicationProps) {
  const dispatch = useDispatch();
  const [refreshCount, setRefreshCount] = useState(0);
  // Nobody is told anything before the first screen stands.
  const isDrawn = useDeferredValue(true, false);
  const refresh = useCallback(() => setRefreshCount((count) => count + 1), []);

  useEffect(() => {
    dispatch(setAppVersion({ appVersion: version }));
  }, [dispatch, version]);

  return (
    <SafeAreas>
      <Camera />
      <Scanner />
      <Translator />
      <ErrorBoundary
        errorScreen={ErrorScreen}
        userIdfetcher={fetchUserId}
        putMethod={putReport}
        additionalURL={findTracePath}
      >
        <NavigationContainer>
          <HeaderBandList />
          <LoadingIndicator />
          <BlockInteractionMessage />
          <GlobalToolBox />
          <RootNavigator
            modules={modules}
            mainMenu={mainMenu}
            configuration={configuration}
            customLoginPage={customLoginPage}
            onRefresh={refresh}
            refreshCount={refreshCount}
            onDrawn={onDrawn}
          />
        </NavigationContainer>
      </ErrorBoundary>
      {isDrawn && <Toast />}
    </SafeAreas>
  );
}
