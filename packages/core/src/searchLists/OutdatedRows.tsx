import { Button, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { withRefresh } from '../screens/refreshes';
import { useTranslator } from '../translations/useTranslator';

/** Stands above the rows of a list that could not be read again. */
export function OutdatedRows({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslator();
  return (
    <View accessibilityRole="alert" style={styles.notice}>
      <Text style={styles.text}>{t('Base_ListOutdated')}</Text>
      <Button
        title={t('Base_TryAgain')}
        iconName="arrow-clockwise"
        width={150}
        onPress={withRefresh(onRetry)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 4,
  },
  text: { flex: 1 },
});
