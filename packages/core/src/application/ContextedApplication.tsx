import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { BlockInteractionMessage, LoadingIndicator, useThemeColor } from '@yav/ui';
import { useCallback, useMemo, useState } from 'react';
import { Toast } from '../device/Toast';
import { ReportedErrors } from '../errors/ReportedErrors';
import { HeaderBandList } from '../header/HeaderBandList';
import { Translator } from '../languages/Translator';
import { SafeAreas } from '../platform/SafeArea';
import { Camera } from '../scanning/Camera';
import { Scanner } from '../scanning/Scanner';
import { GlobalToolBox } from '../toolbox/GlobalToolBox';
import { ExitQuestion } from './ExitQuestion';
import { RootNavigator, type RootNavigatorProps } from './RootNavigator';

export type ContextedApplicationProps = Omit<RootNavigatorProps, 'onRefresh' | 'refreshCount'>;

/** What lies behind the screens: it shows while they load. */
function useNavigationTheme() {
  const { screenBackgroundColor: background } = useThemeColor();
  return useMemo(
    () => ({ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }),
    [background],
  );
}

export function ContextedApplication({
  modules,
  mainMenu,
  configuration,
  customLoginPage,
  isComplete,
  onDrawn,
}: ContextedApplicationProps) {
  const [refreshCount, setRefreshCount] = useState(0);
  const theme = useNavigationTheme();
  const refresh = useCallback(() => setRefreshCount((count) => count + 1), []);

  return (
    <SafeAreas>
      <Camera />
      <Scanner />
      <Translator />
      <ExitQuestion />
      <ReportedErrors>
        <NavigationContainer theme={theme}>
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
      </ReportedErrors>
      <Toast />
    </SafeAreas>
  );
}
