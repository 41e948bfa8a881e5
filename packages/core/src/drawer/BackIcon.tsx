import { useNavigation } from '../screens/useNavigation';
import { useTranslator } from '../translations/useTranslator';
import { HeaderButton } from './HeaderButton';

export function BackIcon({ tintColor }: { tintColor: string }) {
  const I18n = useTranslator();
  const navigation = useNavigation();

  return (
    <HeaderButton
      iconName="chevron-left"
      label={I18n.t('Base_Navigation_Back')}
      tintColor={tintColor}
      onPress={() => navigation.pop()}
    />
  );
}
