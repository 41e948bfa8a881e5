import { useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebPageProps } from './WebPage.types';

// In a browser, a script address would run as part of the app itself.
const isPage = (uri: string) => /^(https?:|\/|#)/i.test(uri);

export function WebPage({ uri, style }: WebPageProps) {
  const { inverseColor } = useThemeColor();
  const [shownUri, setShownUri] = useState<string>();

  return (
    <View style={[styles.page, style]}>
      <iframe
        title={uri}
        src={isPage(uri) ? uri : undefined}
        allow="geolocation"
        onLoad={() => setShownUri(uri)}
        style={{ flex: 1, border: 0 }}
      />
      {shownUri !== uri && (
        <ActivityIndicator size="large" color={inverseColor.background} style={styles.loading} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
