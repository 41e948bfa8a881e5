import { useThemeColor } from '@yav/ui';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './WebPage.types';

function Loading() {
  const { inverseColor } = useThemeColor();
  return <ActivityIndicator size="large" color={inverseColor.background} style={styles.loading} />;
}

const renderLoading = () => <Loading />;

/** A page of the web inside a screen. */
export function WebPage({ uri, style }: WebPageProps) {
  return (
    <WebView
      source={{ uri }}
      geolocationEnabled
      // A page of the session's server is to know the logged user.
      sharedCookiesEnabled
      startInLoadingState
      renderLoading={renderLoading}
      style={style}
    />
  );
}

const styles = StyleSheet.create({ loading: { ...StyleSheet.absoluteFill } });
