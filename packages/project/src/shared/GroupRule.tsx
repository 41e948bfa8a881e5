import { HorizontalRule } from '@yav/ui';
import { StyleSheet } from 'react-native';

/** Ends a group of a list. */
export const GroupRule = () => <HorizontalRule style={styles.rule} />;

const styles = StyleSheet.create({
  rule: { width: '60%', alignSelf: 'center', marginVertical: 8 },
});
