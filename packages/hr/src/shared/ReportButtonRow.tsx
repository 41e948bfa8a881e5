import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Buttons side by side at the bottom of a screen, each of `REPORT_BUTTON_WIDTH`. */
export const ReportButtonRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

export const REPORT_BUTTON_WIDTH = '45%';

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
});
