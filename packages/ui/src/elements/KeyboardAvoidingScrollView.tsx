/*
 * Scrolls its children and, on iOS, keeps them clear of the open keyboard by padding at the
 * bottom. Elsewhere that padding is switched off and the outer view is a mere container.
 * `useRevealingScroll` ties the two ends together: `scroll` goes to the native scroll view and
 * `reveal` through a context to the children, so what they get belongs to this very scroll area.
 */
import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView as NativeScrollView,
  Platform,
  RefreshControl,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { RevealContext } from '../config/RevealContext';
import type { Refresh } from './ScrollView';
import { useRevealingScroll } from './useRevealingScroll';

type KeyboardAvoidingScrollViewProps = {
  children?: ReactNode;
  /** Android needs none: there the whole app ends above the open keyboard. */
  keyboardOffset?: { ios?: number; android?: number };
  refresh?: Refresh;
  /**
   * Goes on the scroll view itself, whereas `style` goes on its content.
   */
  globalStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

const isIos = Platform.OS === 'ios';
/**
 * Applies when the caller gives no offset for iOS. An offset of 0 is kept, since `??` replaces
 * only null and undefined.
 */
const DEFAULT_IOS_OFFSET = 70;

export function KeyboardAvoidingScrollView({
  children,
  keyboardOffset,
  refresh,
  globalStyle,
  style,
}: KeyboardAvoidingScrollViewProps) {
  // `scroll` is spread before the other props of the native view, so those win over it.
  const { reveal, scroll } = useRevealingScroll();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isIos}
      keyboardVerticalOffset={keyboardOffset?.ios ?? DEFAULT_IOS_OFFSET}
      style={styles.container}
    >
      <NativeScrollView
        {...scroll}
        keyboardShouldPersistTaps="handled"
        style={globalStyle}
        contentContainerStyle={[styles.content, style]}
        refreshControl={
          refresh && (
            <RefreshControl refreshing={refresh.loading} onRefresh={() => refresh.fetcher()} />
          )
        }
      >
        <RevealContext.Provider value={reveal}>{children}</RevealContext.Provider>
      </NativeScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, zIndex: isIos ? 5 : undefined },
  content: { zIndex: isIos ? 10 : undefined },
});
