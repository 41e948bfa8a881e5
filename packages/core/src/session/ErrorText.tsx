import { WarningCard } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { UNAUTHORIZED } from '../server/RestResponse';
import { type TextTranslator, useTranslator } from '../translations/useTranslator';
import type { AuthState } from './authSlice';

const INVALID_ADDRESS = 999;

function getErrorText(
  { message = '', url }: NonNullable<AuthState['error']>,
  I18n: TextTranslator,
) {
  const code = Number(message.match(/\d{3}$/)?.[0]);
  if (code === UNAUTHORIZED) return I18n.t('Base_Connection_WrongPasswordOrUserName');
  if (code === INVALID_ADDRESS) return `${I18n.t('Base_Connection_InvalidUrl')}: ${url ?? ''}`;
  return message;
}

type ErrorTextProps = { error?: AuthState['error']; style?: StyleProp<ViewStyle> };

export function ErrorText({ error, style }: ErrorTextProps) {
  const I18n = useTranslator();
  if (!error) return null;

  return <WarningCard errorMessage={getErrorText(error, I18n)} style={[styles.card, style]} />;
}

const styles = StyleSheet.create({ card: { width: '100%', marginHorizontal: 0 } });
