import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Fields beside each other. The list that opens below one leaves the others where they are. */
export const FieldRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
  },
});
