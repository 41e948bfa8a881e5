/*
 * Draws the header button that opens the closed drawer and closes the open one, by an action that
 * travels up from the screen's own navigator to the drawer.
 */
import { DrawerActions } from '@react-navigation/native';
import { useNavigation } from '../screens/useNavigation';
import { useTranslator } from '../translations/useTranslator';
import { HeaderButton } from './HeaderButton';

export function DrawerToggleButton({ tintColor }: { tintColor: string }) {
  const I18n = useTranslator();
  const navigation = useNavigation();

  return (
    <HeaderButton
      iconName="list"
      label={I18n.t('Base_Navigation_Menu')}
      tintColor={tintColor}
      onPress={() => navigation.dispatch(DrawerActions.toggleDrawer())}
    />
  );
}
