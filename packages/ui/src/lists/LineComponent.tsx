/*
 * Draws one line of an edited list with its quantity, a pencil to edit it and a cross to remove
 * it. While the line is selected, its texts and pencil take the secondary shade and the pencil
 * isn't touchable, but the cross still is.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import { getTouchSlop } from '../utils/commonStyles';
import type { EditListLine } from './EditListLine';

type LineComponentProps = {
  line: EditListLine;
  /** The line is being edited. */
  isSelected: boolean;
  /**
   * Neither callback is told which line it concerns, so the caller must bind both to this one.
   */
  onEdit: () => void;
  onRemove: () => void;
};

export function LineComponent({ line, isSelected, onEdit, onRemove }: LineComponentProps) {
  const Colors = useThemeColor();
  const selectedShade = isSelected ? Colors.secondaryColor.background : undefined;
  // Shared by name and quantity, so that both change together on selection.
  const textProps = {
    fontSize: 16,
    writingType: isSelected ? ('title' as const) : undefined,
    textColor: selectedShade,
  };
  return (
    <View style={styles.line}>
      {/* To its end: sizes and colours stand there. */}
      <Text {...textProps} style={styles.name}>
        {line.name}
      </Text>
      <Text {...textProps} numberOfLines={2} style={styles.quantity}>
        {`${line.qty} ${line.unitName ?? ''}`}
      </Text>
      <Icon
        name="pencil-fill"
        size={16}
        color={selectedShade}
        touchable={!isSelected}
        onPress={onEdit}
        style={styles.pencil}
      />
      <Icon name="x-lg" size={20} touchable onPress={onRemove} />
    </View>
  );
}

/**
 * The 16 in the pencil's margin repeats the size of its icon above; change the two together.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 4,
  },
  name: { flex: 4, marginRight: 8 },
  quantity: { flex: 2 },
  pencil: { marginLeft: 3, marginRight: getTouchSlop(16) },
});
