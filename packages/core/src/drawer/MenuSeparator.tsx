/*
 * Draws a heading between menu entries, a small arrow with a title and a line below; it takes no
 * press and has no active or disabled look.
 */
import { Icon, Text, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';

/**
 * Without a title the arrow and the line are still drawn, so the heading works as a plain divider.
 */
type MenuSeparatorProps = { title?: string; iconSize?: number };

export function MenuSeparator({ title, iconSize = 15 }: MenuSeparatorProps) {
  const { secondaryColor } = useThemeColor();

  return (
    <View style={styles.container}>
      <View style={styles.row}>
        <Icon
          name="chevron-right"
          size={iconSize}
          color={secondaryColor.background}
          style={styles.icon}
        />
        <Text style={styles.title}>{title}</Text>
      </View>
      <View style={[styles.line, { backgroundColor: secondaryColor.background }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', marginLeft: '5%' },
  icon: { marginRight: 5 },
  title: { flex: 1 },
  line: { width: '60%', height: 1.5, alignSelf: 'center', marginTop: 10 },
});
