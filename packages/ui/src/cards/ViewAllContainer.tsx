/*
 * Frames a preview of a list in a card: an optional header with an add icon, a title, the first
 * two items, extra children and a link to the full list. The parent decides how an item looks and
 * what the presses do; the card fixes the order of the parts and leaves out those that do not
 * apply. Its own texts go through the translator and fall back to English without one.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Card } from '../elements/Card';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/texts';

/**
 * The generic Item ties the list to its render function, so the parent gets its own type back in
 * the callback. Setting disabled removes the link at the bottom rather than greying it out, and
 * onNewIcon matters just when isHeaderExist is set.
 */
type ViewAllContainerProps<Item> = {
  title?: string;
  data?: Item[] | null;
  renderFirstTwoItems?: (item: Item, index: number) => ReactNode;
  children?: ReactNode;
  isHeaderExist?: boolean;
  onNewIcon?: () => void;
  disabled?: boolean;
  onViewPress?: () => void;
  translator?: Translator;
  style?: StyleProp<ViewStyle>;
};

export const ViewAllContainer = <Item,>({
  title,
  data,
  renderFirstTwoItems,
  children,
  isHeaderExist = false,
  onNewIcon,
  disabled = false,
  onViewPress,
  translator,
  style,
}: ViewAllContainerProps<Item>) => {
  const colors = useThemeColor();

  return (
    <Card style={[styles.container, style]}>
      {isHeaderExist ? (
        <View style={styles.header}>
          <Text>{translator?.('Base_Content') ?? 'Content'}</Text>
          <Icon
            name="plus-lg"
            size={24}
            color={colors.primaryColor.background}
            touchable
            onPress={onNewIcon}
          />
        </View>
      ) : null}
      {title ? <Text fontSize={14}>{title}</Text> : null}
      {[0, 1].map((index) => {
        // Reads by fixed position instead of slicing, which also covers missing and short lists:
        // with one entry, position 1 gives undefined and draws nothing. Comparing with null keeps
        // items such as 0 or an empty text.
        const item = data?.[index];
        return item == null ? null : (
          <Fragment key={index}>{renderFirstTwoItems?.(item, index)}</Fragment>
        );
      })}
      {children}
      {disabled ? null : (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.9}
          hitSlop={{ top: 4, bottom: 8 }}
          onPress={onViewPress}
          style={styles.viewAll}
        >
          <Text fontSize={14}>{translator?.('Base_ViewAll') ?? 'View all'}</Text>
          <Icon name="chevron-right" size={20} color={colors.secondaryColor.background_light} />
        </TouchableOpacity>
      )}
    </Card>
  );
};

/**
 * The link is at least 32 high, and its hitSlop adds 4 above and 8 below, which makes 44 to press
 * on.
 */
const styles = StyleSheet.create({
  container: {
    width: '90%',
    alignSelf: 'center',
    marginVertical: 8,
    paddingVertical: 12,
    paddingLeft: 16,
    paddingRight: 16,
  },
  header: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 8 },
  viewAll: { minHeight: 32, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end' },
});
