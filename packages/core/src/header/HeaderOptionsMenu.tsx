/*
 * Joins a screen's own actions with those made by the generic ones and splits them into icons and
 * dropdown entries. A narrow window has no room for icons, so they head the dropdown there. With
 * nothing to show, no menu is drawn.
 */
import { DropdownMenu, DropdownMenuItem } from '@yav/ui';
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { arrangeActions } from './arrangeActions';
import type { GenericActionsByKey } from './HeaderActionsProvider';
import { HeaderOptionMenuItem } from './HeaderOptionMenuItem';
import type { HeaderAction, HeaderOptions } from './HeaderOptions';
import { useGenericActions } from './useGenericActions';

const NARROW_WINDOW = 300;
/**
 * Defaults that keep one identity across renders; a literal in the parameter list would be a new
 * object each time.
 */
const NO_ACTIONS: HeaderAction[] = [];
const NO_GENERIC_ACTIONS: GenericActionsByKey = {};

type HeaderOptionsMenuProps = Omit<HeaderOptions, 'headerTitle'> & {
  genericActions?: GenericActionsByKey;
};

/**
 * The index in the React key keeps entries apart if two actions share a key.
 */
function DropdownEntries({ actions, isColored }: { actions: HeaderAction[]; isColored?: boolean }) {
  return actions.map((action, index) => (
    <DropdownMenuItem
      key={`${action.key}${index}`}
      placeholder={action.title}
      icon={action.iconName}
      color={isColored ? action.iconColor : undefined}
      indicator={action.indicator}
      hideIf={action.hideIf}
      disableIf={action.disableIf}
      onPress={action.onPress}
      customComponent={action.customComponent}
    />
  ));
}

/** The actions of a screen's header: two icons at most, the rest in a dropdown. */
export function HeaderOptionsMenu({
  actions = NO_ACTIONS,
  genericActions = NO_GENERIC_ACTIONS,
  ...record
}: HeaderOptionsMenuProps) {
  // Measured once on mount; a width of exactly 300 counts as narrow.
  const [isNarrow] = useState(() => Dimensions.get('window').width <= NARROW_WINDOW);
  const generic = useGenericActions(genericActions, record);
  // Passed as one list, so that generic actions without an order count on after the screen's own:
  // behind two of those, the first gets index 2 and thus order 20.
  const { icons, entries } = arrangeActions([...actions, ...generic]);
  if (icons.length + entries.length === 0) return null;

  return (
    <View style={styles.menu}>
      {!isNarrow &&
        icons.map((action, index) => (
          <HeaderOptionMenuItem
            key={`${action.key}${index}`}
            title={action.title}
            icon={action.iconName}
            color={action.iconColor}
            indicator={action.indicator}
            hideIf={action.hideIf}
            disableIf={action.disableIf}
            onPress={action.onPress}
            customComponent={action.customComponent}
          />
        ))}
      {(isNarrow || entries.length > 0) && (
        <DropdownMenu>
          {isNarrow && <DropdownEntries actions={icons} isColored />}
          <DropdownEntries actions={entries} />
        </DropdownMenu>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { flexDirection: 'row', alignItems: 'center', marginRight: 12 },
});
