/*
 * Draws the heading of a foldable section, with a chevron for its state and a pencil for editing.
 * It keeps no state: the owner passes expanded and changes it in onPress. Title and pencil are
 * separate press targets, so editing doesn't fold the section.
 */
import { type TextKey, useTranslator } from '@yav/core';
import { Icon, Text, useThemeColor } from '@yav/ui';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

type SectionHeaderProps = {
  titleKey: TextKey;
  expanded: boolean;
  onPress: () => void;
  onEdit: () => void;
  /**
   * Left out, it counts as true; an owner has to pass false to take the pencil away.
   */
  showEdit?: boolean;
};

export function SectionHeader({
  titleKey,
  expanded,
  onPress,
  onEdit,
  showEdit = true,
}: SectionHeaderProps) {
  const { t } = useTranslator();
  const color = useThemeColor().primaryColor.background;
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ expanded }}
        style={styles.title}
        onPress={onPress}
      >
        <Text writingType="title">{t(titleKey)}</Text>
        <Icon name={expanded ? 'chevron-up' : 'chevron-down'} color={color} />
      </TouchableOpacity>
      {showEdit && (
        <Icon
          name="pencil-fill"
          color={color}
          touchable
          accessibilityLabel={t('Base_Edit')}
          onPress={onEdit}
        />
      )}
    </View>
  );
}

/**
 * The title's flex takes the free width, which pushes the pencil to the right edge and makes the
 * whole stretch between them fold the section.
 */
const styles = StyleSheet.create({
  row: { width: '90%', alignSelf: 'center', flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
