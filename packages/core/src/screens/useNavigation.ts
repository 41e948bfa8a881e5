import {
  type NavigationProp,
  type ParamListBase,
  type StackActionHelpers,
  StackActions,
  useNavigation as useScreenNavigation,
} from '@react-navigation/native';
import { useMemo } from 'react';
import type { ScreenArguments, ScreenName } from './ScreenParams';

type ScreenNavigation = NavigationProp<ParamListBase> & StackActionHelpers<ParamListBase>;

// The library's other ways to a screen take any name and any parameters.
type UncheckedWay = 'navigate' | 'navigateDeprecated' | 'preload' | 'push' | 'replace' | 'popTo';

export type Navigation = Omit<ScreenNavigation, UncheckedWay> & {
  navigate: <Name extends ScreenName>(screen: Name, ...params: ScreenArguments<Name>) => void;
  /** The screen in front; outside every screen only. */
  getCurrentRoute?: () => { key: string } | undefined;
};

// What the handle of the container lacks; a screen's handle brings its own.
const createStackHelpers = ({ dispatch }: ScreenNavigation) => ({
  pop: (count?: number) => dispatch(StackActions.pop(count)),
  popToTop: () => dispatch(StackActions.popToTop()),
});

/**
 * Navigating to a screen that is already in the stack goes back to it; it keeps the parameters that
 * the call doesn't name.
 *
 * Outside every screen (header hooks, quick actions) it moves in the stack in front of the user.
 */
export function useNavigation(): Navigation {
  const navigation = useScreenNavigation<ScreenNavigation>();

  return useMemo(
    () => ({
      ...createStackHelpers(navigation),
      ...navigation,
      navigate: (screen: string, params?: object) =>
        navigation.navigate(screen, params, { pop: true, merge: true }),
    }),
    [navigation],
  );
}
