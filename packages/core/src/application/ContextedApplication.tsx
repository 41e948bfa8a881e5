import { NavigationContainer } from '@react-navigation/native';
import { BlockInteractionMessage, LoadingIndicator } from '@yav/ui';
import { useCallback, useDeferredValue, useEffect, useState } from 'react';
import { Toast } from '../device/Toast';
import { HeaderBandList } from '../header/HeaderBandList';
import { Translator } from '../languages/Translator';
import { SafeAreas } from '../platform/SafeArea';
import { Camera } from '../scanning/Camera';
import { Scanner } from '../scanning/Scanner';
import { httpApiProvider } from '../server/HttpApiProvider';
import { RouterProvider } from '../server/RouterProvider';
import { setAppVersion } from '../session/authSlice';
import { getActiveUserInfo } from '../session/getActiveUserInfo';
import { useDispatch } from '../store/useDispatch';
import { GlobalToolBox } from '../toolbox/GlobalToolBox';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorScreen } from './ErrorScreen';
import { RootNavigator, type RootNavigatorProps } from './RootNavigator';

export type ContextedApplicationProps = Omit<RootNavigatorProps, 'onRefresh' | 'refreshCount'> & {
  version: string;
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
  isComplete,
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
            isComplete={isComplete}
            onDrawn={onDrawn}
          />
        </NavigationContainer>
      </ErrorBoundary>
      {isDrawn && <Toast />}
    </SafeAreas>
  );
}
