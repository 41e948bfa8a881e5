import { useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../elements/Text';
import { Badge } from '../feedback/Badge';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { sortByOrder } from '../utils/lists';
import type { Translator } from '../utils/texts';
import { checkNullString, getNoDataText } from '../utils/texts';

export type TagItem = { title: string; color?: Color | null; order?: number; hidden?: boolean };

type TagListProps = {
  title?: string;
  tags?: TagItem[] | null;
  defaultColor?: Color | null;
  hideIfNull?: boolean;
  translator?: Translator;
  style?: StyleProp<ViewStyle>;
};

export function TagList({
  title,
  tags,
  defaultColor,
  hideIfNull = true,
  translator,
  style,
}: TagListProps) {
  const colors = useThemeColor();
  const visibleTags = useMemo(() => sortByOrder(tags).filter(({ hidden }) => !hidden), [tags]);

  if (visibleTags.length === 0 && hideIfNull) {
    return null;
  }

  return (
    <View style={[styles.row, style]}>
      {!checkNullString(title) && <Text>{`${title} :`}</Text>}
      {visibleTags.length === 0 && <Text>{getNoDataText(title, translator)}</Text>}
      {visibleTags.map((tag) => (
        <Badge
          key={`${tag.order}_${tag.title}`}
          title={tag.title}
          color={tag.color ?? defaultColor ?? colors.infoColor}
          style={styles.tag}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
  tag: { width: 'auto', height: 'auto', margin: 0, paddingHorizontal: 8, paddingVertical: 2 },
});
