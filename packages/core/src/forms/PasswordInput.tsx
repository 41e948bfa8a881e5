import { Icon } from '@yav/ui';
import { useState } from 'react';
import { useTranslator } from '../translations/useTranslator';
import { SessionTextInput, type SessionTextInputProps } from './SessionTextInput';

export function PasswordInput(props: SessionTextInputProps) {
  const I18n = useTranslator();
  const [isMasked, setIsMasked] = useState(true);

  return (
    <SessionTextInput
      {...props}
      iconName="key-fill"
      placeholder="Base_Connection_Password"
      secureTextEntry={isMasked}
      rightIcon={
        <Icon
          key="show"
          name={isMasked ? 'eye-fill' : 'eye-slash-fill'}
          size={20}
          touchable
          accessibilityLabel={I18n.t('Base_Connection_Password')}
          onPress={() => setIsMasked(!isMasked)}
        />
      }
    />
  );
}
