/*
 * Draws the column of module icons, with the user area's button fixed below the scrolling part. It
 * keeps no selection: the active module comes in, and a press hands the whole module back to the
 * caller. With titles shown it fills the free width, and icon and title both open the module.
 */
import { useConfig, useThemeColor } from '@yav/ui';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getMenuTitle } from '../menus/getMenuTitle';
import type { Module } from '../modules/Module';
import { useTranslator } from '../translations/useTranslator';
import { MenuIconButton } from './MenuIconButton';
import { MenuTitle } from './MenuTitle';

type ModuleRailProps = {
  modules: Module[];
  activeModule: Module | null;
  /** The modules' names stand beside their icons. */
  showTitles: boolean;
  authMenu: ReactNode;
  onModulePress: (module: Module) => void;
};

/**
 * The 54 of a `MenuIconButton` plus the row's margin of 12 on either side: 54 + 24 = 78. Change
 * them together; the drawer also subtracts this width to place its sliding panel.
 */
export const RAIL_WIDTH = 78;

export function ModuleRail({
  modules,
  activeModule,
  showTitles,
  authMenu,
  onModulePress,
}: ModuleRailProps) {
  const I18n = useTranslator();
  const { primaryColor } = useThemeColor();
  const { showSubtitles } = useConfig();

  return (
    <View style={showTitles ? styles.wideRail : styles.rail}>
      <ScrollView showsVerticalScrollIndicator={false}>
        {modules.map((module) => {
          // Compared by name, not identity, so a module object that was built anew still counts as
          // active. Without an active module no name matches. Names also serve as keys and must be
          // unique.
          const isActive = module.name === activeModule?.name;
          return (
            <View key={module.name} style={styles.row}>
              <MenuIconButton
                icon={module.icon}
                accessibilityLabel={getMenuTitle(module, { I18n })}
                subtitle={showSubtitles && module.subtitle && I18n.t(module.subtitle)}
                disabled={module.disabled}
                isActive={isActive}
                color={isActive ? primaryColor.background_light : undefined}
                compatibility={module.compatibilityYAV}
                onPress={() => onModulePress(module)}
                style={styles.icon}
              />
              {showTitles && <MenuTitle module={module} onPress={() => onModulePress(module)} />}
            </View>
          );
        })}
      </ScrollView>
      <View style={styles.foot}>{authMenu}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  rail: { width: RAIL_WIDTH },
  wideRail: { flex: 1 },
  row: { flexDirection: 'row', marginVertical: 8, marginHorizontal: 12 },
  icon: { height: 60 },
  foot: { margin: 12 },
});
