/*
 * Draws one figure as a coloured, button-like row with an optional icon and title on the left and
 * the value with its unit on the right. It keeps no state and reports a press to its parent, which
 * opens the details.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';
import { checkNullString } from '../utils/texts';
import { TextUnit } from '../values/TextUnit';

/**
 * Shared with SimpleIndicator, so that IndicatorChart can spread the same figure into either. The
 * press handler takes no argument because the parent has already bound the point to it.
 */
export type IndicatorItemProps = {
  icon?: string;
  color: Color;
  value: number | string;
  unit?: string;
  title?: string;
  onPress: () => void;
};

/** One figure among several. */
export function IndicatorItem({ icon, color, value, unit, title, onPress }: IndicatorItemProps) {
  // Needed for the common button style alone, which comes first in the list so that the row style
  // and the figure's own colours override it.
  const colors = useThemeColor();

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      onPress={onPress}
      style={[
        getCommonStyles(colors).button,
        styles.row,
        { backgroundColor: color.background_light, borderColor: color.background },
      ]}
    >
      <View style={styles.left}>
        {!checkNullString(icon) && (
          <Icon name={`${icon}`} size={20} color={color.foreground} style={styles.icon} />
        )}
        <Text
          writingType="important"
          numberOfLines={2}
          textColor={color.foreground}
          style={styles.title}
        >
          {title}
        </Text>
      </View>
      <TextUnit
        value={value}
        unit={unit}
        fontSize={16}
        numberOfLines={2}
        defaultColor
        style={styles.value}
      />
    </TouchableOpacity>
  );
}

/**
 * The automatic height lets a row grow beyond 50 when its texts wrap, whatever height the common
 * button style sets. The title may shrink within the left part, so a long one breaks into its two
 * lines instead of running past the edge. The value grows into the free room and keeps to the
 * right, also on a line of its own.
 */
const styles = StyleSheet.create({
  // In a narrow card the value moves below its title.
  row: {
    width: '90%',
    height: 'auto',
    minHeight: 50,
    alignSelf: 'center',
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    marginVertical: 4,
    paddingHorizontal: 15,
    paddingVertical: 4,
  },
  left: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 10 },
  title: { flexShrink: 1 },
  value: { flexGrow: 1, textAlign: 'right' },
});
