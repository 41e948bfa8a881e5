import { Checkbox } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslator } from '../translations/useTranslator';

type DefaultCheckboxProps = {
  value?: boolean;
  onChange: (isDefault: boolean) => void;
  hidden?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function DefaultCheckbox({ value, onChange, hidden = false, style }: DefaultCheckboxProps) {
  const I18n = useTranslator();
  if (hidden) return null;

  return (
    <Checkbox
      title={I18n.t('Base_Connection_DefaultSession')}
      isDefaultChecked={value === true}
      onChange={onChange}
      iconSize={20}
      style={style}
    />
  );
}
