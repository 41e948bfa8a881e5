/*
 * Lays out actions as dotted buttons in a row that wraps, and draws nothing when the list is
 * missing or empty.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColor } from '../theme/useThemeColor';
import { DottedButton } from './DottedButton';

export type ScrollListAction = { iconName: string; title: string; onPress: () => void };

type TopActionsProps = {
  actionList?: ScrollListAction[] | null;
  /** One action per line; else tiles, the last action on a line of its own. */
  verticalActions?: boolean;
};

export function TopActions({ actionList, verticalActions = true }: TopActionsProps) {
  const Colors = useThemeColor();
  if (!Array.isArray(actionList) || actionList.length === 0) {
    return null;
  }
  // With three actions and `verticalActions` off, indexes 0 and 1 become tiles, and index 2, equal
  // to 3 - 1, is horizontal. A single action is horizontal in both modes. The index is the key, so
  // actions with equal titles don't clash.
  return (
    <View style={styles.container}>
      {actionList.map(({ iconName, title, onPress }, index) => (
        <DottedButton
          key={index}
          iconName={iconName}
          title={title}
          color={Colors.secondaryColor_dark}
          horizontal={verticalActions || index === actionList.length - 1}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginHorizontal: 12,
    marginBottom: 5,
  },
});
