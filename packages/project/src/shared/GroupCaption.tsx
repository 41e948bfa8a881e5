import { Text } from '@yav/ui';
import { StyleSheet } from 'react-native';

/** Names a group of a list. */
export const GroupCaption = ({ title }: { title: string }) => (
  <Text writingType="important" style={styles.caption}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  caption: { width: '90%', alignSelf: 'center', marginTop: 8 },
});
