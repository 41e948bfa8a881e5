import { HeaderContainer, KeyboardAvoidingScrollView, Screen } from '@yav/ui';
import { type ReactNode, useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import { FailedReadScreen } from './FailedReadScreen';
import type { RouteRecord } from './useRouteRecord';

type RecordScreenProps<T> = {
  /** What `useRouteRecord` or `useStoredRecord` gives. */
  source: RouteRecord<T> & { preview?: T };
  /** Shows the pull-to-refresh indicator. */
  isRefreshing?: boolean;
  /** Hides the content for as long as what it shows is being read anew. */
  isBlocked?: boolean;
  /** The band under the header, always shown. */
  header?: (record: T) => ReactNode;
  /** Pinned under the content: the buttons that write. */
  fixedItems?: (record: T) => ReactNode;
  children: (record: T) => ReactNode;
};

/**
 * The frame of a screen that shows the one record named by its route. Its parts are drawn only
 * with that record at hand, so nothing of another record can be shown or written. Only the band
 * under the header is there at once, where the list has told enough for it.
 */
export function RecordScreen<T>({
  source: { record, hasFailed, refresh, preview },
  isRefreshing = false,
  isBlocked = false,
  header,
  fixedItems,
  children,
}: RecordScreenProps<T>) {
  // The screen opens before its content is drawn, also when the record is at hand.
  const isContentDue = useDeferredValue(record !== undefined, false);
  if (hasFailed) return <FailedReadScreen onRetry={refresh} />;
  const isReady = isContentDue && record !== undefined && !isBlocked;
  const shown = record ?? preview;
  if (shown === undefined || (!isReady && !header)) return <Screen loading />;

  return (
    <Screen removeSpaceOnTop fixedItems={isReady ? fixedItems?.(record) : undefined}>
      {header && <HeaderContainer expandableFilter={false} fixedItems={header(shown)} />}
      {isReady ? (
        <KeyboardAvoidingScrollView
          refresh={{ loading: isRefreshing, fetcher: refresh }}
          style={styles.content}
        >
          {children(record)}
        </KeyboardAvoidingScrollView>
      ) : (
        <Screen loading />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 8 },
});
