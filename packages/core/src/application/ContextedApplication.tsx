import { NavigationContainer } from '@react-navigation/native';
import { BlockInteractionMessage, LoadingIndicator } from '@yav/ui';
import { useCallback, useState } from 'react';
import { AppToast } from '../device/lateToasts';
import { HeaderBandList } from '../header/HeaderBandList';
import { Translator } from '../languages/Translator';
import { SafeAreas } from '../platform/SafeArea';
import { Camera } from '../scanning/Camera';
import { Scanner } from '../scanning/Scanner';
import { httpApiProvider } from '../server/HttpApiProvider';
import { RouterProvider } from '../server/RouterProvider';
import { getActiveUserInfo } from '../session/getActiveUserInfo';
import { GlobalToolBox } from '../toolbox/GlobalToolBox';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorScreen } from './ErrorScreen';
import { RootNavigator, type RootNavigatorProps } from './RootNavigator';

export type ContextedApplicationProps = Omit<RootNavigatorProps, 'onRefresh' | 'refreshCount'>;

const fetchUserId = async () => (await getActiveUserInfo()).userId;

const putReport = ({ additionalURL, data }: { additionalURL: string; data: unknown }) =>
  httpApiProvider.put({ url: additionalURL, data: { data } });

// Asked anew for each report: before the login no server could be asked which path it knows.
const findTracePath = async () => (await RouterProvider.get('TraceBack')) ?? '';

export function ContextedApplication({
  modules,
  mainMenu,
  configuration,
  customLoginPage,
  isComplete,
  onDrawn,
}: ContextedApplicationProps) {
  const [refreshCount, setRefreshCount] = useState(0);
  const refresh = useCallback(() => setRefreshCount((count) => count + 1), []);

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
      <AppToast />
    </SafeAreas>
  );
}
