import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Card } from '../elements/Card';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { usePlaceholderColor } from '../theme/usePlaceholderColor';
import { useThemeColor } from '../theme/useThemeColor';
import { getTouchSlop } from '../utils/commonStyles';

const CHIP_HEIGHT = 22;

type ChosenItem = { title: string; color: Color | null };

type MultiValuePickerButtonProps<Item extends ChosenItem> = {
  listItem?: Item[] | null;
  placeholder?: string;
  /** Names the button while nothing is chosen. */
  title?: string;
  onPress?: () => void;
  onPressItem?: (item: Item) => void;
  readonly?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const MultiValuePickerButton = <Item extends ChosenItem>({
  listItem,
  placeholder,
  title = placeholder,
  onPress,
  onPressItem,
  readonly = false,
  style,
}: MultiValuePickerButtonProps<Item>) => {
  const colors = useThemeColor();
  const placeholderColor = usePlaceholderColor();

  const renderChip = (item: Item, index: number) => {
    const color = item.color ?? colors.primaryColor;
    const foreground = color.foreground ?? colors.primaryColor.foreground;
    return (
      <TouchableOpacity
        key={`${item.title}-${index}`}
        accessibilityRole="button"
        disabled={readonly}
        hitSlop={{ top: getTouchSlop(CHIP_HEIGHT), bottom: getTouchSlop(CHIP_HEIGHT) }}
        onPress={() => onPressItem?.(item)}
        style={[
          styles.chip,
          {
            backgroundColor: color.background_light,
            borderColor: color.background,
            shadowColor: colors.secondaryColor.background,
          },
        ]}
      >
        <Text numberOfLines={1} fontSize={14} textColor={foreground} style={styles.chipTitle}>
          {item.title}
        </Text>
        {readonly ? null : <Icon name="x-lg" size={14} color={foreground} />}
      </TouchableOpacity>
    );
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={listItem?.length ? undefined : title}
      activeOpacity={0.9}
      onPress={() => onPress?.()}
    >
      <Card style={[styles.card, style]}>
        <View style={styles.chips}>
          {listItem?.length ? (
            listItem.map(renderChip)
          ) : placeholder ? (
            <Text numberOfLines={1} fontSize={15} textColor={placeholderColor}>
              {placeholder}
            </Text>
          ) : null}
        </View>
        <Icon name="chevron-down" color={colors.secondaryColor_dark.background} />
      </Card>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 4,
    paddingLeft: 8,
    paddingRight: 8,
    borderRadius: 7,
  },
  chips: { width: '90%', flexDirection: 'row', overflow: 'hidden', paddingVertical: 4 },
  chip: {
    height: CHIP_HEIGHT,
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: 4,
    paddingHorizontal: 6,
    borderRadius: 14,
    borderWidth: 2,
    elevation: 2,
  },
  chipTitle: { maxWidth: 100, marginRight: 4, lineHeight: 17 },
});
