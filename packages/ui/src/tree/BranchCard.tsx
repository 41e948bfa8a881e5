/*
 * Draws the row of a branch: a card that opens or closes it, with a filter button beside it. It
 * keeps no state: the caller says whether it is open and acts on the press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { InfoButton } from '../actions/InfoButton';
import { Card } from '../elements/Card';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';

type BranchCardProps<T> = {
  /**
   * Not drawn here, only handed back to onFilterPress.
   */
  parent: T;
  isOpen: boolean;
  onPress: () => void;
  onFilterPress?: (parent: T) => void;
  infoButtonIndication?: string;
  children: ReactNode;
};

export function BranchCard<T>({
  parent,
  isOpen,
  onPress,
  onFilterPress,
  infoButtonIndication,
  children,
}: BranchCardProps<T>) {
  const Colors = useThemeColor();
  // The filter button stands next to the touchable card and not inside it, so that pressing it
  // doesn't also toggle the branch. Without onFilterPress its press does nothing.
  return (
    <View style={styles.container}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        activeOpacity={0.9}
        onPress={onPress}
        style={styles.pressable}
      >
        <Card style={styles.card}>
          <View style={styles.content}>{children}</View>
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} />
        </Card>
      </TouchableOpacity>
      <InfoButton
        iconName="filter"
        iconColor={Colors.secondaryColor_dark.background}
        indication={infoButtonIndication}
        onPress={() => onFilterPress?.(parent)}
        style={styles.filterButton}
      />
    </View>
  );
}

/**
 * The card takes the width that the filter button leaves, and the content's flex keeps the chevron
 * at the card's far end.
 */
const styles = StyleSheet.create({
  container: { flexDirection: 'row', marginVertical: 2, marginHorizontal: 10 },
  pressable: { flex: 1, marginRight: 5 },
  card: { flexDirection: 'row', alignItems: 'center', width: '100%', minHeight: 44 },
  content: { flex: 1 },
  filterButton: { width: 40 },
});
