import { Button, Image, Screen, Text } from '@yav/ui';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { logo } from '../session/logo';

export type ErrorScreenProps = { errorMessage: string; onReloadPress: () => void };

export function ErrorScreen({ errorMessage, onReloadPress }: ErrorScreenProps) {
  const { height } = useWindowDimensions();

  return (
    <Screen
      fixedItems={<Button title="RELOAD SCREEN" iconName="arrow-repeat" onPress={onReloadPress} />}
    >
      <ScrollView style={{ height }} contentContainerStyle={styles.content}>
        <Image resizeMode="contain" source={logo} defaultIconSize={80} imageSize={styles.logo} />
        <Text style={styles.message}>{errorMessage}</Text>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  logo: { width: 200, height: 80 },
  message: { marginTop: 24, textAlign: 'center' },
});
