import { Text, useThemeColor } from '@yav/ui';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { getCompatibilityWarning } from '../menus/getCompatibilityWarning';
import { getMenuTitle } from '../menus/getMenuTitle';
import type { Module } from '../modules/Module';
import { useTranslator } from '../translations/useTranslator';

type MenuTitleProps = { module: Module; onPress: () => void };

/** A module's name beside its icon on the rail. */
export function MenuTitle({ module, onPress }: MenuTitleProps) {
  const I18n = useTranslator();
  const { secondaryColor_dark, errorColor } = useThemeColor();
  const warning = getCompatibilityWarning(module.compatibilityYAV, I18n, 'short');

  return (
    <TouchableOpacity
      // The icon beside it says the same to a screen reader.
      aria-hidden
      disabled={warning != null}
      onPress={onPress}
      style={styles.container}
    >
      <Text
        writingType="important"
        fontSize={24}
        // Large as it is: enlarged, a long word would be broken.
        allowFontScaling={false}
        numberOfLines={warning == null ? 2 : 1}
        textColor={secondaryColor_dark.background}
      >
        {getMenuTitle(module, { I18n })}
      </Text>
      {warning != null && (
        <Text fontSize={12} numberOfLines={2} textColor={errorColor.background}>
          {warning}
        </Text>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, minHeight: 60, marginLeft: 15, justifyContent: 'center' },
});
