import { type TextKey, useTranslator } from '@yav/core';
import { Text } from '@yav/ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A card below the words that say which one it is. */
export function Captioned({ caption, children }: { caption: TextKey; children: ReactNode }) {
  const { t } = useTranslator();
  return (
    <View style={styles.container}>
      <Text>{t(caption)}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { width: '100%' } });
