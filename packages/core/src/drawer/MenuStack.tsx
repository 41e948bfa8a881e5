import type { StackNavigationOptions } from '@react-navigation/stack';
import {
  memo,
  type ReactElement,
  type ReactNode,
  useCallback,
  useContext,
  useLayoutEffect,
} from 'react';
import { ReportedErrors } from '../errors/ReportedErrors';
import { useIsFocused } from '../screens/useIsFocused';
import { activeScreenProvider } from '../toolbox/activeScreenProvider';
import { useTranslator } from '../translations/useTranslator';
import { BackWhileInFront } from './BackWhileInFront';
import { Header } from './Header';
import { RestingWhenLeft } from './RestingWhenLeft';
import { ScreensContext } from './ScreensContext';
import { Stack } from './Stack';

type StackReporterProps = { state: { routes: { name: string }[] }; children: ReactNode };

/** Reports the stack in front: when its screens change, and when the drawer comes back to it. */
function StackReporter({ state, children }: StackReporterProps) {
  const isFocused = useIsFocused();

  useLayoutEffect(() => {
    if (isFocused) activeScreenProvider.registerActiveScreen(state);
  }, [isFocused, state]);

  return children;
}

/** A screen that fails to draw leaves its header, and the way back, as they are. */
const drawScreen = ({ children }: { children: ReactElement }) => (
  <BackWhileInFront>
    <ReportedErrors>{children}</ReportedErrors>
  </BackWhileInFront>
);

type MenuStackProps = { initialScreen?: string };

// In a browser a long screen would otherwise grow beyond the window, and its footer with it.
const SCREEN_HEIGHT = { flex: 1 };

/** What a menu opens: its screen and, on top of it, any other screen of the app. */
export const MenuStack = memo(function MenuStack({ initialScreen }: MenuStackProps) {
  const I18n = useTranslator();
  const { screens, stackScreens } = useContext(ScreensContext);

  const getScreenOptions = useCallback(
    ({ route }: { route: { name: string } }): StackNavigationOptions => {
      const { title, actionID, options } = screens[route.name];
      return {
        title: I18n.t(title),
        headerMode: 'screen',
        cardStyle: SCREEN_HEIGHT,
        header: () => (
          <BackWhileInFront>
            <Header
              mainScreen={route.name === initialScreen}
              title={title}
              actionID={actionID}
              shadedHeader={options?.shadedHeader}
            />
          </BackWhileInFront>
        ),
      };
    },
    [screens, initialScreen, I18n],
  );

  if (initialScreen == null || screens[initialScreen] == null) return null;
  return (
    <RestingWhenLeft>
      <Stack.Navigator
        initialRouteName={initialScreen}
        screenOptions={getScreenOptions}
        screenLayout={drawScreen}
        layout={({ state, children }) => <StackReporter state={state}>{children}</StackReporter>}
      >
        {stackScreens}
      </Stack.Navigator>
    </RestingWhenLeft>
  );
});
