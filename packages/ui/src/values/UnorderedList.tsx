/*
 * Draws entries below each other in a scroll view, each behind a bullet, with the content left to
 * `renderItem`. `numberOfItems` cuts the list; 0, false or undefined shows it whole.
 */
import { type ReactNode, useEffect, useMemo } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../elements/Text';

type UnorderedListProps<Item> = {
  data: Item[];
  renderItem: (row: { item: Item }) => ReactNode;
  numberOfItems?: number | false;
  style?: StyleProp<ViewStyle>;
};

export const UnorderedList = <Item,>({
  data,
  renderItem,
  numberOfItems,
  style,
}: UnorderedListProps<Item>) => {
  const length = data?.length ?? 0;
  // Asking for 5 of 3 entries is too many, though all 3 are still drawn. An empty list doesn't
  // count, whatever the limit.
  const isTooMany = Boolean(numberOfItems) && length > 0 && Number(numberOfItems) > length;

  const items = useMemo(
    () => (numberOfItems ? data?.slice(0, numberOfItems) : data) ?? [],
    [data, numberOfItems],
  );

  // Warning in an effect keeps repeated renders with the same limit from repeating the message.
  useEffect(() => {
    if (isTooMany) console.warn(`Number of items provided with value ${numberOfItems} is invalid`);
  }, [isTooMany, numberOfItems]);

  return (
    <ScrollView nestedScrollEnabled style={style}>
      {items.map((item, index) => (
        <View key={index} style={styles.row}>
          <Text fontSize={18}>{'• '}</Text>
          <View style={styles.item}>{renderItem({ item })}</View>
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  item: { flex: 1 },
});
