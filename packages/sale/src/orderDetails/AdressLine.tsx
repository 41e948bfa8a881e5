import { clipboardProvider, linkingProvider, useTranslator } from '@yav/core';
import { Icon, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';

/** An address in one text, with the ways to it. */
export function AdressLine({ address }: { address?: string | null }) {
  const { t } = useTranslator();
  const text = address?.replace(/\s*\r?\n\s*/g, ' ').trim();
  if (!text) return null;
  return (
    <View style={styles.line}>
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
      <Icon
        name="pin-map-fill"
        size={22}
        touchable
        accessibilityLabel={t('Sale_OpenMap')}
        onPress={() => linkingProvider.openMapApp(text)}
      />
      <Icon
        name="copy"
        size={22}
        touchable
        accessibilityLabel={t('Base_Copy')}
        onPress={() => clipboardProvider.copyToClipboard(text)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Both icons are within a thumb's reach of each other: they need the room.
  line: { flexDirection: 'row', alignItems: 'center', gap: 20, minHeight: 44 },
  text: { flex: 1 },
});
