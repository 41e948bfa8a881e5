/*
 * Lists pie slices as rows with a coloured mark, the label and the value.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../elements/Text';
import type { PieSlice } from './drawing/chartTypes';

export function ChartLegend({ dataSet }: { dataSet: PieSlice[] }) {
  return (
    <View>
      {dataSet.map(({ label, value, color }, index) => (
        <View key={index} style={styles.row}>
          <View style={[styles.mark, { borderColor: color }]} />
          <Text fontSize={15} style={styles.text}>{`${label} : ${value}`}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The mark has no content, so its borders of 5 on both sides form a solid strip 10 wide.
 * Stretching makes it as tall as its row, even when a long text wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 5 },
  mark: {
    alignSelf: 'stretch',
    borderWidth: 5,
    borderTopRightRadius: 7,
    borderBottomRightRadius: 7,
    marginRight: 8,
  },
  text: { flexShrink: 1 },
});
