/*
 * Renders two bottom bars and two tab screens, each pair showing one component in two settings
 * with fixed views.
 */
import { BottomBar, TabsScreen, Text } from '@yav/ui';
import { Example } from '../Example';

/**
 * Both bars share these items. The first three bring a view; the last has an `onPress` instead and
 * is disabled.
 */
const barItems = [
  { iconName: 'house', title: 'General information', viewComponent: <Text>First view</Text> },
  { iconName: 'card-text', title: 'Notes', viewComponent: <Text>Notes</Text>, indicator: 3 },
  { iconName: 'gear-fill', title: 'Equipment', viewComponent: <Text>Equipment</Text> },
  { iconName: 'pencil-fill', title: 'Edit', onPress: () => {}, disabled: true },
];

/**
 * Titles double as keys, so they must be unique within a call. Only index 1 shows its badge, which
 * is "Messages" in both uses, though each tab carries a count.
 */
const getTabs = (names: string[]) =>
  names.map((title, index) => ({
    key: title,
    title,
    view: <Text>{`View ${title}`}</Text>,
    showBadge: index === 1,
    count: 12,
  }));

export function TabSection() {
  return (
    <>
      <Example name="BottomBar" height={240}>
        <BottomBar items={barItems} />
      </Example>
      <Example name="BottomBar with all titles" height={240}>
        <BottomBar items={barItems} manageActiveTitle={false} />
      </Example>
      <Example name="TabsScreen, tabs on top" height={200}>
        <TabsScreen position="top" items={getTabs(['Lines', 'Messages', 'Files'])} />
      </Example>
      <Example name="TabsScreen, tabs at the bottom" height={200}>
        <TabsScreen
          position="bottom"
          items={getTabs(['Lines', 'Messages', 'Files', 'History', 'Settings'])}
        />
      </Example>
    </>
  );
}
