/*
 * Stacks a bold title above its value, both centred. The block takes 45% of its parent's width, so
 * two fit side by side in a row; `style` comes last and can change that.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../elements/Text';

type TitledValueProps = {
  title?: string;
  value?: string | number;
  style?: StyleProp<ViewStyle>;
};

export const TitledValue = ({ title, value, style }: TitledValueProps) => (
  <View style={[styles.container, style]}>
    <Text fontSize={16} style={styles.title}>
      {title}
    </Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  container: { width: '45%', alignItems: 'center' },
  title: { fontWeight: 'bold', textAlign: 'center' },
  value: { textAlign: 'center' },
});
