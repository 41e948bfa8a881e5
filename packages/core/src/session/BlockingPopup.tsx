import { Alert, Button, type Color, Text, useThemeColor } from '@yav/ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from '../store/useDispatch';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { logout } from './authSlice';

type BlockingPopupProps = {
  visible?: boolean;
  textKey: TextKey;
  onRefresh: () => void;
  refreshColor: Color;
  buttonWidth: number;
  children?: ReactNode;
};

/** Stands in the way until the user refreshes the app or logs out. */
export function BlockingPopup({
  visible = true,
  textKey,
  onRefresh,
  refreshColor,
  buttonWidth,
  children,
}: BlockingPopupProps) {
  const dispatch = useDispatch();
  const { errorColor } = useThemeColor();
  const { t } = useTranslator();

  return (
    <Alert visible={visible} title={t('Base_Information')} translator={t}>
      <Text style={styles.text}>{t(textKey)}</Text>
      <View style={styles.buttons}>
        {children}
        <Button
          title={t('Base_Refresh')}
          iconName="arrow-repeat"
          color={refreshColor}
          width={buttonWidth}
          onPress={onRefresh}
        />
        <Button
          title={t('Base_Logout')}
          iconName="power"
          color={errorColor}
          width={buttonWidth}
          onPress={() => dispatch(logout())}
        />
      </View>
    </Alert>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  buttons: { alignItems: 'center', marginTop: 16 },
});
