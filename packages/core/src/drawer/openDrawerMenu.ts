import { CommonActions, DrawerActions } from '@react-navigation/native';
import type { DrawerProps } from './DrawerProps';

/** Shows the menu's route and closes the drawer; does nothing for a menu without a route. */
export function openDrawerMenu({ state, navigation }: DrawerProps, menuKey: string): void {
  const index = state.routes.findIndex(({ name }) => name === menuKey);
  if (index < 0) return;

  const { defaultPrevented } = navigation.emit({
    type: 'drawerItemPress',
    target: state.routes[index].key,
    canPreventDefault: true,
  });
  if (defaultPrevented) return;

  // Navigating to the route on show would leave the drawer open.
  const action =
    index === state.index
      ? DrawerActions.closeDrawer()
      : CommonActions.navigate(menuKey, undefined, { merge: true });
  navigation.dispatch({ ...action, target: state.key });
}
