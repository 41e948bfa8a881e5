/*
 * Draws a row of tabs with the panel of the active one below it. The given tabs are copied into
 * state, and a press rewrites the active flags in that copy, from which both the row and the panel
 * are drawn. The parent is not told of a change, as there is no callback for it.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import { castShadow } from '../utils/castShadow';
import type { Translator } from '../utils/texts';

/**
 * The key has to be unique among the tabs, because activation compares keys as well as React does.
 * The component is an element made beforehand by the parent, but it is mounted just while its tab
 * is active, so state inside it is lost on a switch.
 */
type PanelTab = {
  key: string | number;
  title: string;
  isActive?: boolean;
  disabled?: boolean;
  component?: ReactNode;
  translator?: Translator;
};

type PanelTabsProps = { tabs?: PanelTab[] };

export const PanelTabs = ({ tabs: initialTabs }: PanelTabsProps) => {
  const colors = useThemeColor();
  // The prop gives the starting value; after that the active tab is known here alone. If no tab
  // starts out active, the panel stays empty until one is pressed, and if several do, the panel
  // shows the first of them.
  const [tabs, setTabs] = useState(initialTabs ?? []);

  if (tabs.length === 0) return <View />;

  // Sets the flag on all tabs in one pass, so the old tab is switched off in the same update that
  // switches on the new one. With keys 1, 2, 3 and a press on 2, the flags become false, true,
  // false.
  const activate = (key: PanelTab['key']) =>
    setTabs((current) => current.map((tab) => ({ ...tab, isActive: tab.key === key })));

  return (
    <View style={styles.container}>
      <View
        accessibilityRole="tablist"
        style={[styles.row, { backgroundColor: colors.backgroundColor }]}
      >
        {tabs.map(({ key, title, isActive = false, disabled = false, translator }) => (
          <TouchableOpacity
            key={key}
            accessibilityRole="tab"
            accessibilityState={{ selected: isActive, disabled }}
            activeOpacity={0.8}
            disabled={disabled || isActive}
            onPress={() => activate(key)}
            style={[
              styles.tab,
              {
                backgroundColor: colors.screenBackgroundColor,
                borderTopColor: isActive
                  ? colors.primaryColor.background
                  : colors.screenBackgroundColor,
                ...castShadow(colors.secondaryColor.background, 0.3, 3, -1),
              },
            ]}
          >
            <Text
              fontSize={16}
              textColor={isActive ? colors.primaryColor.background : colors.text}
              style={isActive && styles.activeTitle}
            >
              {translator ? translator(title) : title}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      <View style={[styles.panel, { backgroundColor: colors.screenBackgroundColor }]}>
        {tabs.find((tab) => tab.isActive)?.component}
      </View>
    </View>
  );
};

/**
 * Inactive tabs keep the 4 wide top border in the colour of their own background, so a title does
 * not shift when its tab becomes active.
 */
const styles = StyleSheet.create({
  container: { flex: 1 },
  row: { flexDirection: 'row' },
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    marginHorizontal: 2,
    paddingHorizontal: 12,
    borderTopLeftRadius: 7,
    borderTopRightRadius: 7,
    borderTopWidth: 4,
    elevation: 3,
  },
  activeTitle: { fontWeight: 'bold' },
  panel: { flex: 1, height: '100%' },
});
