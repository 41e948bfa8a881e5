/*
 * Shows the app version from the auth state, which stays there through a logout, as small centred
 * text.
 */
import { Text } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { useSelector } from '../store/useSelector';

export function VersionText() {
  const appVersion = useSelector((state) => state.auth.appVersion);
  return <Text writingType="details" style={styles.text}>{`Version ${appVersion}`}</Text>;
}

const styles = StyleSheet.create({ text: { textAlign: 'center', marginVertical: 8 } });
