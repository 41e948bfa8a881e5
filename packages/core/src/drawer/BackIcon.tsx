import { NavigationRouteContext } from '@react-navigation/native';
import { useBackButton } from '@yav/ui';
import { useContext } from 'react';
import { useConfirmedLoss } from '../forms/useConfirmedLoss';
import { useNavigation } from '../screens/useNavigation';
import { getEntriesOf } from '../store/unsavedEntries';
import { useTranslator } from '../translations/useTranslator';
import { HeaderButton } from './HeaderButton';

/** The way back from a screen, here and by the phone's button: it asks before anything gets lost. */
export function BackIcon({ tintColor }: { tintColor: string }) {
  const I18n = useTranslator();
  const navigation = useNavigation();
  const screenKey = useContext(NavigationRouteContext)?.key;
  const { confirmLoss, question } = useConfirmedLoss(() =>
    getEntriesOf(screenKey).some(({ isUnsaved }) => isUnsaved()),
  );
  const leave = () =>
    confirmLoss(() => {
      if (navigation.isFocused()) navigation.pop();
    });
  const canLose = () => getEntriesOf(screenKey).length > 0;

  useBackButton(() => {
    if (!canLose()) return false;
    leave();
    return true;
  });

  return (
    <>
      {question}
      <HeaderButton
        iconName="chevron-left"
        label={I18n.t('Base_Navigation_Back')}
        tintColor={tintColor}
        onPress={() => (canLose() ? leave() : navigation.pop())}
      />
    </>
  );
}
