import { Button, Screen, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { withRefresh } from './refreshes';

type FailedReadProps = {
  /** The server has answered that there is no such record. */
  isMissing?: boolean;
  /** Tells what has failed, if not the reading of a record. */
  text?: TextKey;
  onRetry: () => void;
};

export function FailedRead({
  isMissing = false,
  text = isMissing ? 'Base_RecordMissing' : 'Base_LoadFailed',
  onRetry,
}: FailedReadProps) {
  const { t } = useTranslator();
  return (
    <>
      <Text style={styles.text}>{t(text)}</Text>
      <Button
        title={t('Base_TryAgain')}
        iconName="arrow-clockwise"
        width={200}
        onPress={withRefresh(onRetry)}
      />
    </>
  );
}

/** Stands in the place of a record that could not be read. */
export const FailedReadScreen = (props: FailedReadProps) => (
  <Screen>
    <View style={styles.failure}>
      <FailedRead {...props} />
    </View>
  </Screen>
);

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', padding: 24, gap: 16 },
  text: { textAlign: 'center' },
});
