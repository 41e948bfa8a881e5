/*
 * Writes the label and value of the selected slice over or above the pie, and lets presses pass
 * through to whatever lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../elements/Text';
import { checkNullString } from '../utils/texts';

export type SelectedSlice = { label: string; value: string };

type LabelViewProps = { selectedItem: SelectedSlice; innerRadius?: number; isCentered?: boolean };

/** The pressed slice: in the hole of a donut, or above a plain pie. */
export function LabelView({ selectedItem, innerRadius = 0, isCentered = false }: LabelViewProps) {
  // An empty label is how PieChart says that nothing is selected.
  if (checkNullString(selectedItem.label)) {
    return null;
  }
  // The text is held within the square around the hole: an inner radius of 60 allows 120 by 120.
  // Above a plain pie this limit is not used.
  const hole = { maxWidth: 2 * innerRadius, maxHeight: 2 * innerRadius };

  return (
    <View style={isCentered ? [styles.centered, hole] : styles.above} pointerEvents="none">
      <Text writingType="details" numberOfLines={isCentered ? 2 : 1} style={styles.text}>
        {selectedItem.label}
      </Text>
      <Text numberOfLines={1} style={styles.text}>
        {selectedItem.value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  above: { position: 'absolute', top: 0, width: '100%', alignItems: 'center', zIndex: 1 },
  centered: { alignItems: 'center', justifyContent: 'center', padding: 10 },
  text: { textAlign: 'center' },
});
