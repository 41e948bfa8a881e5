/*
 * A pressable card a little less than half the window wide, with an icon, a title of up to two
 * lines and a small chevron. Two of them fit next to each other.
 */
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { Card } from '../elements/Card';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';

type HalfLabelCardProps = {
  iconName: string;
  title?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const HalfLabelCard = ({ iconName, title, onPress, style }: HalfLabelCardProps) => {
  // In a window of 400 each card is 180 wide, so a pair leaves 40 for the gaps. A width in style
  // replaces this.
  const window = useWindowDimensions();

  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.9} onPress={onPress}>
      <Card style={[styles.card, { width: window.width * 0.45 }, style]}>
        <Icon name={iconName} />
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Icon name="chevron-right" size={14} />
      </Card>
    </TouchableOpacity>
  );
};

/**
 * The height is fixed, so a one-line title and a two-line title give cards of equal height.
 */
const styles = StyleSheet.create({
  card: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 4,
    paddingVertical: 0,
    paddingLeft: 4,
    paddingRight: 4,
  },
  title: { flex: 1, marginHorizontal: 2, textAlign: 'center' },
});
