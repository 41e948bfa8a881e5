import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const FilterRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

const styles = StyleSheet.create({
  row: { width: '90%', alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 8 },
});
