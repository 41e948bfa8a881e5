import { Button, Screen, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';

/** Stands in the place of a record that could not be read. */
export function FailedReadScreen({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslator();
  return (
    <Screen>
      <View style={styles.failure}>
        <Text style={styles.failureText}>{t('Base_LoadFailed')}</Text>
        <Button
          title={t('Base_TryAgain')}
          iconName="arrow-clockwise"
          width={200}
          onPress={onRetry}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', padding: 24, gap: 16 },
  failureText: { textAlign: 'center' },
});
