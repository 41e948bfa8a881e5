/*
 * Stacks dropdown cards and decides which of them are open, one at a time or several. The open
 * keys are held in state, start from the items' default flags and go back to those defaults when
 * the keys, their order, the flags or the mode change. The cards get an open flag and a press
 * handler, and a press changes the state through toggle.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { DropdownCard } from '../cards/DropdownCard';

export type DropdownCardSwitchItem = {
  /**
   * Serves as React key and as the entry in openKeys, so it must be unique in the list: two items
   * sharing a key would open and close together.
   */
  key: number | string;
  title: string;
  iconName?: string;
  childrenComp?: ReactNode;
  isDefaultVisible?: boolean;
};

type DropdownCardSwitchProps = {
  dropdownItems: DropdownCardSwitchItem[];
  multiSelection?: boolean;
  style?: StyleProp<ViewStyle>;
  styleTitle?: StyleProp<TextStyle>;
};

/**
 * With a single selection the first default in list order wins: defaults on A and B give [A].
 */
function getDefaultKeys(items: DropdownCardSwitchItem[], multiSelection: boolean) {
  const keys = items.filter(({ isDefaultVisible }) => isDefaultVisible).map(({ key }) => key);

  return multiSelection ? keys : keys.slice(0, 1);
}

export function DropdownCardSwitch({
  dropdownItems,
  multiSelection = false,
  style,
  styleTitle,
}: DropdownCardSwitchProps) {
  const [openKeys, setOpenKeys] = useState(() => getDefaultKeys(dropdownItems, multiSelection));

  // Owners build the list anew at each drawing: only another set of cards closes what is open.
  const signature = JSON.stringify(
    dropdownItems.map(({ key, isDefaultVisible }) => [key, isDefaultVisible === true]),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the signature stands for the items
  useEffect(
    () => setOpenKeys(getDefaultKeys(dropdownItems, multiSelection)),
    [signature, multiSelection],
  );

  const toggle = (key: number | string) =>
    setOpenKeys((keys) => {
      // Works on the latest keys, so presses in quick succession build on each other. From [A], a
      // press on B gives [B], or [A, B] with multiSelection; a press on A gives [].
      if (keys.includes(key)) {
        return keys.filter((openKey) => openKey !== key);
      }
      return multiSelection ? [...keys, key] : [key];
    });

  return (
    <View style={[styles.stack, style]}>
      {dropdownItems.map(({ key, title, iconName, childrenComp }) => (
        <DropdownCard
          key={key}
          title={title}
          iconName={iconName}
          styleText={styleTitle}
          dropdownIsOpen={openKeys.includes(key)}
          onPress={() => toggle(key)}
        >
          {childrenComp}
        </DropdownCard>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { width: '100%', flexDirection: 'column', alignItems: 'center', marginBottom: 5 },
});
