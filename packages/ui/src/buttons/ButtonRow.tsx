import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Buttons side by side at the bottom of a screen: two have a width of 45 % each. */
export const ButtonRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
});
