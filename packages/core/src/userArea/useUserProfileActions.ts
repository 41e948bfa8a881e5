/*
 * Puts two actions into the header, one that opens the process list and one that opens the
 * settings. The first carries the number of unread processes as its indicator and is hidden while
 * there are no processes at all.
 */
import { useThemeColor } from '@yav/ui';
import { useHeaderOptions } from '../header/useHeaderOptions';
import { useLoaderListener } from '../processes/useLoaderListener';
import { useNavigation } from '../screens/useNavigation';
import { useTranslator } from '../translations/useTranslator';

export function useUserProfileActions() {
  const I18n = useTranslator();
  const navigation = useNavigation();
  const { primaryColor } = useThemeColor();
  const { numberUnreadProcess, processList } = useLoaderListener();
  // Reduced to a boolean for the dependency list below: going from two to three processes leaves
  // it unchanged, while the first process or the removal of the last one flips it.
  const hasNoProcess = processList.length === 0;

  useHeaderOptions(
    'auth_user_profile',
    () => ({
      actions: [
        {
          key: 'processes',
          order: 10,
          iconName: 'bookmark-check',
          iconColor: primaryColor.background,
          title: I18n.t('Base_Loader_ProcessList'),
          indicator: numberUnreadProcess,
          hideIf: hasNoProcess,
          showInHeader: true,
          onPress: () => navigation.navigate('ProcessListScreen'),
        },
        {
          key: 'settings',
          order: 20,
          iconName: 'gear-fill',
          iconColor: primaryColor.background,
          title: I18n.t('User_Settings'),
          showInHeader: true,
          onPress: () => navigation.navigate('SettingsScreen'),
        },
      ],
    }),
    [I18n, navigation, primaryColor, numberUnreadProcess, hasNoProcess],
  );
}
