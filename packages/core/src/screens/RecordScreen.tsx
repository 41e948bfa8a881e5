import { FootPlace, HeaderContainer, Screen } from '@yav/ui';
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { SavedFields } from '../store/SavedFields';
import { useReadHold } from '../store/useReadHold';
import { WriteHold } from '../store/WriteHold';
import { useAwaitedRecord } from './awaitedRecord';
import { FailedRead, FailedReadScreen } from './FailedReadScreen';
import { FieldScrollView } from './FieldScrollView';
import { withRefresh } from './refreshes';
import { useIsOpen } from './useIsOpen';
import type { StoredRecord } from './useStoredRecord';

type RecordScreenProps<T> = {
  source: StoredRecord<T>;
  /** The band under the header, always shown. */
  header?: (record: T) => ReactNode;
  /** Pinned under the content: the buttons that write. */
  fixedItems?: (record: T) => ReactNode;
  /** Floats below the content, which it never covers while it is closed: the button that edits. */
  floatingItems?: (record: T) => ReactNode;
  /**
   * The content scrolls itself: paged lines, tabs, a bottom bar. What else is to scroll and to be
   * pulled down in it stands in a `RecordScrollView`.
   */
  hasOwnScroll?: boolean;
  /** The content draws the band itself: `header` only stands in until it is there. */
  hasOwnHeader?: boolean;
  children: (record: T) => ReactNode;
};

/** True while it is read because the user has pulled it down: other reads go on behind what he sees. */
function usePull(isReading: boolean, refresh: () => void) {
  const [isPulled, setIsPulled] = useState(false);
  const [wasReading, setWasReading] = useState(isReading);
  if (wasReading !== isReading) {
    setWasReading(isReading);
    if (wasReading) setIsPulled(false);
  }
  const fetcher = withRefresh(() => {
    setIsPulled(true);
    refresh();
  });
  return { loading: isPulled && isReading, fetcher };
}

/** That of a phone held across: between a fixed band and the buttons nothing would be left. */
const LOW_WINDOW = 450;

/** The part of a record that scrolls, and is read again when it is pulled down. */
export const RecordScrollView = ({
  source: { isReading, refresh },
  children,
}: {
  source: Pick<StoredRecord<unknown>, 'isReading' | 'refresh'>;
  children: ReactNode;
}) => (
  <FieldScrollView refresh={usePull(isReading, refresh)} style={styles.content}>
    {children}
  </FieldScrollView>
);

/**
 * The frame of a screen that shows the one record named by its route. Its parts are drawn only
 * with that record at hand, so nothing of another record can be shown or written. Only the band
 * under the header is there at once, where the list has told enough for it.
 *
 * Once shown, all of it stays, with what is being typed. While the record is read again, only
 * `SaveButton` and what else stands on `useSaveOnce` wait.
 */
export function RecordScreen<T>({
  source,
  header,
  fixedItems,
  floatingItems,
  hasOwnScroll = false,
  hasOwnHeader = false,
  children,
}: RecordScreenProps<T>) {
  const { record, preview, isHeld, isReading, hasFailed, isMissing, refresh } = source;
  useAwaitedRecord(!isHeld);
  const isOpen = useIsOpen();
  const isLow = useWindowDimensions().height < LOW_WINDOW;
  const isReadAwaited = useReadHold(isReading);
  if (isMissing || (hasFailed && record === undefined)) {
    return <FailedReadScreen isMissing={isMissing} onRetry={refresh} />;
  }
  const isReady = isOpen && record !== undefined;
  const shown = record ?? preview;
  if (shown === undefined || (!isReady && !header)) return <Screen loading />;

  const buttons = isReady ? fixedItems?.(record) : undefined;
  const content = isReady && children(record);
  const floating = isReady && floatingItems?.(record);
  const band = header && !(hasOwnHeader && isReady) && (
    <HeaderContainer expandableFilter={false} fixedItems={header(shown)} />
  );
  const scrollsBand = isLow && isReady && !hasOwnScroll;
  return (
    <WriteHold value={!isHeld || isReadAwaited}>
      <SavedFields>
        <Screen
          removeSpaceOnTop
          fixedItems={hasFailed ? <FailedRead onRetry={refresh} /> : buttons}
        >
          {!scrollsBand && band}
          {!isReady && <Screen loading />}
          {isReady && hasOwnScroll && content}
          {isReady && !hasOwnScroll && (
            <RecordScrollView source={source}>
              {scrollsBand && band}
              {content}
            </RecordScrollView>
          )}
          {floating && <FootPlace style={styles.floatingBar}>{floating}</FootPlace>}
        </Screen>
      </SavedFields>
    </WriteHold>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 8 },
  floatingBar: { height: 76 },
});
