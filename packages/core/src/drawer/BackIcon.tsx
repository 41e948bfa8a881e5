import { useBackButton } from '@yav/ui';
import { useConfirmedScreenLoss } from '../forms/useConfirmedLoss';
import { useNavigation } from '../screens/useNavigation';
import { useTranslator } from '../translations/useTranslator';
import { HeaderButton } from './HeaderButton';

/** The way back from a screen, here and by the phone's button: it asks before anything gets lost. */
export function BackIcon({ tintColor }: { tintColor: string }) {
  const I18n = useTranslator();
  const navigation = useNavigation();
  const { confirmLoss, question, canLose } = useConfirmedScreenLoss();
  const leave = () =>
    confirmLoss(() => {
      if (navigation.isFocused()) navigation.pop();
    });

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
        onPress={leave}
      />
    </>
  );
}
