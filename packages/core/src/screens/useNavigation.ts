import {
  type NavigationProp,
  type ParamListBase,
  type StackActionHelpers,
  StackActions,
  useNavigation as useScreenNavigation,
} from '@react-navigation/native';
import { useMemo } from 'react';

type ScreenNavigation = NavigationProp<ParamListBase> & StackActionHelpers<ParamListBase>;

export type Navigation = Omit<ScreenNavigation, 'navigate'> & {
  navigate: (screenName: string, params?: object) => void;
};

// What the handle of the container lacks; a screen's handle brings its own.
const createStackHelpers = ({ dispatch }: ScreenNavigation) => ({
  pop: (count?: number) => dispatch(StackActions.pop(count)),
  popToTop: () => dispatch(StackActions.popToTop()),
});

/**
 * Navigating to a screen that is already in the stack goes back to it, with the new params.
 *
 * Outside every screen (header hooks, quick actions) it moves in the stack in front of the user.
 */
export function useNavigation(): Navigation {
  const navigation = useScreenNavigation<ScreenNavigation>();

  return useMemo(
    () => ({
      ...createStackHelpers(navigation),
      ...navigation,
      navigate: (screenName, params) => navigation.navigate(screenName, params, { pop: true }),
    }),
    [navigation],
  );
}
