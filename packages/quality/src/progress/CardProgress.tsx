import { ProgressBar } from '@yav/ui';
import { StyleSheet, View } from 'react-native';

/** Without text and at rest: a moving one in each card would keep the phone busy. */
export const CardProgress = ({ progress }: { progress: number }) => (
  <View style={styles.frame}>
    <ProgressBar value={progress} height={15} stripe={false} styleTxt={styles.noText} />
  </View>
);

const styles = StyleSheet.create({ frame: { width: 110 }, noText: { display: 'none' } });
