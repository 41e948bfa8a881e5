import {
  type NavigationProp,
  type ParamListBase,
  type StackActionHelpers,
  useNavigation as useScreenNavigation,
} from '@react-navigation/native';
import { useMemo } from 'react';

type ScreenNavigation = NavigationProp<ParamListBase> & StackActionHelpers<ParamListBase>;

export type Navigation = Omit<ScreenNavigation, 'navigate'> & {
  navigate: (screenName: string, params?: object) => void;
};

/** Navigating to a screen that is already in the stack goes back to it, with the new params. */
export function useNavigation(): Navigation {
  const navigation = useScreenNavigation<ScreenNavigation>();

  return useMemo(
    () => ({
      ...navigation,
      navigate: (screenName, params) => navigation.navigate(screenName, params, { pop: true }),
    }),
    [navigation],
  );
}
