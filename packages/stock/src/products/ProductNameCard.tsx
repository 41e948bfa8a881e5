/*
 * Shows a name as a title in a centred card, with some room left below it.
 */
import { Card, Text } from '@yav/ui';
import { StyleSheet } from 'react-native';

/** The product that is looked for. */
export const ProductNameCard = ({ name }: { name?: string }) => (
  <Card style={styles.card}>
    <Text writingType="title">{name}</Text>
  </Card>
);

const styles = StyleSheet.create({
  card: { width: '90%', alignSelf: 'center', marginBottom: 16 },
});
