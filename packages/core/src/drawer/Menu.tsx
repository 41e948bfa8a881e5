/*
 * Draws the menu of one module: its title, a warning if the server doesn't fit, and its entries,
 * which scroll together. The foot lies outside the scrolling part, so the element passed for it
 * stays visible below a long list. Presses are handled in `MenuItemList`, which gets the drawer's
 * state and navigation unchanged.
 */
import { Text, WarningCard } from '@yav/ui';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getCompatibilityWarning } from '../menus/getCompatibilityWarning';
import { getMenuTitle } from '../menus/getMenuTitle';
import type { Module, ModuleCompatibility } from '../modules/Module';
import { useTranslator } from '../translations/useTranslator';
import type { DrawerProps } from './DrawerProps';
import { MenuItemList } from './MenuItemList';

type MenuProps = DrawerProps & {
  activeModule: Module;
  /** Stays at the foot. */
  authMenu?: ReactNode;
  /** Runs at every press of an entry, before anything else. */
  onItemClick: () => void;
  /** What the whole module needs of the server; absent where the module rail judges it. */
  compatibility?: ModuleCompatibility;
};

export function Menu({
  state,
  navigation,
  activeModule,
  authMenu,
  onItemClick,
  compatibility,
}: MenuProps) {
  const I18n = useTranslator();
  // One warning for the module blocks the entire list: the card tells why, and `disabled` reaches
  // each entry, whatever its own compatibility says. Where the rail is shown, no `compatibility`
  // is passed, since the rail's button already carries that warning.
  const warning = getCompatibilityWarning(compatibility, I18n, 'detailed');

  return (
    <View style={styles.container}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.entries}>
        <Text writingType="important" fontSize={21} allowFontScaling={false} style={styles.title}>
          {getMenuTitle(activeModule, { I18n })}
        </Text>
        {warning != null && <WarningCard errorMessage={warning} />}
        <MenuItemList
          state={state}
          navigation={navigation}
          activeModule={activeModule}
          onItemClick={onItemClick}
          disabled={warning != null}
        />
      </ScrollView>
      <View style={styles.foot}>{authMenu}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  entries: { paddingVertical: 8 },
  title: { marginHorizontal: 16, marginBottom: 8 },
  foot: { marginLeft: 12, marginBottom: 12, alignItems: 'flex-start' },
});
