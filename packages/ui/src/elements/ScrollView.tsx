/*
 * Scrolls its children, with pull-to-refresh if the caller passes `refresh`. One setting,
 * `isScrollEnabled`, governs both the scrolling and the pulling.
 */
import type { ReactNode } from 'react';
import {
  ScrollView as NativeScrollView,
  Platform,
  RefreshControl,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useConfig } from '../config/useConfig';

/**
 * The caller has to keep `loading` up to date, as it alone decides whether the spinner shows. What
 * `fetcher` returns is ignored.
 */
export type Refresh = { loading: boolean; fetcher: () => void };

type ScrollViewProps = {
  children?: ReactNode;
  refresh?: Refresh;
  /**
   * Goes on the content, not on the frame that scrolls.
   */
  style?: StyleProp<ViewStyle>;
};

export function ScrollView({ children, refresh, style }: ScrollViewProps) {
  const { isScrollEnabled } = useConfig();
  return (
    <NativeScrollView
      // A press counts at once, also on the answers of a search under its open keyboard.
      keyboardShouldPersistTaps="handled"
      scrollEnabled={isScrollEnabled}
      contentContainerStyle={[styles.content, style]}
      refreshControl={
        refresh && (
          <RefreshControl
            enabled={isScrollEnabled}
            refreshing={refresh.loading}
            onRefresh={() => refresh.fetcher()}
          />
        )
      }
    >
      {children}
    </NativeScrollView>
  );
}

/**
 * Growing lets short content fill the whole height, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    paddingVertical: 10,
    zIndex: Platform.OS === 'ios' ? 10 : undefined,
  },
});
