import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { createStackNavigator, StackNavigatorProps } from '@react-navigation/stack';

function SwitchNavigator(props: Pick<StackNavigatorProps, 'children' | 'screenLayout'>) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);

  return render(descriptors[state.routes[state.index].key].render());
}

/**
 * A stack for a single screen, without anything drawn around it: the frame that several screens need
 * would be drawn anew at each step within the one.
 */
export const createSwitchNavigator: () => ReturnType<typeof createStackNavigator> =
  createNavigatorFactory(SwitchNavigator);
