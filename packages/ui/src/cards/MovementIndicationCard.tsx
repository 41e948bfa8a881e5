/*
 * Shows a movement as two rows, one above the other, joined by a dotted line. Each row has an icon
 * and a title that can be made pressable on its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DottedLine } from '../elements/DottedLine';
import { Text } from '../elements/Text';

type MovementIndicationCardProps = {
  titleTop?: string;
  titleDown?: string;
  iconTop: ReactNode;
  iconDown: ReactNode;
  onPressTitleTop?: () => void;
  onPressTitleDown?: () => void;
  /**
   * True by default, so passing onPressTitleTop is not enough: the title reacts only once this is
   * set to false. The lower row works the same way.
   */
  disabledTop?: boolean;
  disabledDown?: boolean;
};

export const MovementIndicationCard = ({
  titleTop,
  titleDown,
  iconTop,
  iconDown,
  onPressTitleTop,
  onPressTitleDown,
  disabledTop = true,
  disabledDown = true,
}: MovementIndicationCardProps) => (
  <View style={styles.container}>
    <MovementRow icon={iconTop} title={titleTop} disabled={disabledTop} onPress={onPressTitleTop} />
    <View style={styles.line}>
      <DottedLine />
    </View>
    <MovementRow
      icon={iconDown}
      title={titleDown}
      disabled={disabledDown}
      onPress={onPressTitleDown}
    />
  </View>
);

type MovementRowProps = {
  icon: ReactNode;
  title?: string;
  disabled: boolean;
  onPress?: () => void;
};

/**
 * Only the title reacts to touch, not the icon. A disabled title also loses its button role, so
 * that screen readers present it as plain text.
 */
const MovementRow = ({ icon, title, disabled, onPress }: MovementRowProps) => (
  <View style={styles.row}>
    <View style={styles.icon}>{icon}</View>
    <TouchableOpacity
      accessibilityRole={disabled ? undefined : 'button'}
      disabled={disabled}
      hitSlop={10}
      onPress={onPress}
      style={styles.title}
    >
      <Text numberOfLines={2}>{title}</Text>
    </TouchableOpacity>
  </View>
);

/**
 * The icon and the line share a width of 10 %, and both centre what they hold. This keeps the
 * dotted line straight under the upper icon and above the lower one, so change both widths
 * together.
 */
const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: '10%', alignItems: 'center' },
  line: { width: '10%', alignItems: 'center' },
  title: { flex: 1, marginLeft: 8 },
});
