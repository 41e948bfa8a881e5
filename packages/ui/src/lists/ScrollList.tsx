import {
  createContext,
  memo,
  type ReactElement,
  useCallback,
  useContext,
  useLayoutEffect,
  useMemo,
  useRef,
} from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useConfig } from '../config/useConfig';
import { type RowInfo, VirtualList, type VirtualListHandle } from '../platform/VirtualList';
import { useThemeColor } from '../theme/useThemeColor';
import { useStableCallback } from '../utils/hooks';
import type { Translator } from '../utils/texts';
import { BackToTopButton, type BackToTopButtonHandle } from './BackToTopButton';
import { ScrollListFooter, type ScrollListFooterProps } from './ScrollListFooter';
import { type ScrollListAction, TopActions } from './TopActions';
import { useListPaging } from './useListPaging';
import { useSlowLoading } from './useSlowLoading';

/**
 * What every paged list takes. `fetchData` must keep its identity: a new one asks page 0 again, and
 * is another question unless `question` says otherwise.
 */
export type PagedListProps<T> = {
  data?: T[] | null;
  renderItem: (row: RowInfo<T>) => ReactElement | null;
  fetchData?: (page: number) => unknown;
  /**
   * What the rows answer: the search text, the chip, the filters. Another one (by identity) is shown
   * from its first row; a refresh of the same one keeps the place.
   */
  question?: unknown;
  /** Page 0 is loading. */
  loadingList?: boolean;
  /** A later page is loading. */
  moreLoading?: boolean;
  isListEnd?: boolean;
  /** The last answer was a failure: the list offers to try again. */
  hasFailed?: boolean;
  /** The rows are a filtered selection: the list asks for no further page by itself. */
  filter?: boolean;
  translator?: Translator;
  horizontal?: boolean;
  disabledRefresh?: boolean;
};

export type ScrollListProps<T> = PagedListProps<T> & {
  actionList?: ScrollListAction[] | null;
  verticalActions?: boolean;
  /** Stands there when there are no rows. */
  emptyText?: string;
  onViewableItemsChanged?: (rows: RowInfo<T>[]) => void;
  style?: StyleProp<ViewStyle>;
  styleFooter?: StyleProp<ViewStyle>;
};

const NO_ROWS: never[] = [];
const fetchNothing = () => {};

/** Each page changes the footer twice; handed over this way, the rows aren't drawn anew for it. */
const FooterContext = createContext<ScrollListFooterProps | null>(null);

function Footer() {
  const footer = useContext(FooterContext);
  return footer && <ScrollListFooter {...footer} />;
}

const FOOTER = <Footer />;

function ScrollListView<T>({
  data: givenData,
  renderItem,
  fetchData = fetchNothing,
  question = fetchData,
  loadingList = false,
  moreLoading = false,
  isListEnd = false,
  hasFailed = false,
  filter = false,
  translator,
  horizontal = false,
  disabledRefresh = false,
  actionList,
  verticalActions = true,
  emptyText,
  onViewableItemsChanged,
  style,
  styleFooter,
}: ScrollListProps<T>) {
  const Colors = useThemeColor();
  const { isScrollEnabled } = useConfig();
  const list = useRef<VirtualListHandle>(null);
  const backToTopButton = useRef<BackToTopButtonHandle>(null);

  const data: T[] = Array.isArray(givenData) ? givenData : NO_ROWS;
  const isEmpty = data.length === 0;
  const { handleEndReached, handleLastRowSeen, handleRefresh, handleRetry } = useListPaging({
    data,
    fetchData,
    loadingList,
    moreLoading,
    isListEnd,
    filter,
  });
  const isSlow = useSlowLoading(loadingList);

  // Before the answer comes: rows that are shorter than the place would ask for page after page.
  const shownQuestion = useRef(question);
  useLayoutEffect(() => {
    // Runs again, too, when the user comes back from another menu.
    if (question === shownQuestion.current) return;
    shownQuestion.current = question;
    list.current?.scrollToTop({ animated: false });
  }, [question]);

  const handleVisibleRows = useStableCallback((rows: RowInfo<T>[]) => {
    if (rows.at(-1)?.index === data.length - 1) handleLastRowSeen();
    onViewableItemsChanged?.(rows);
  });
  const scrollToTop = useCallback(() => list.current?.scrollToTop({ animated: true }), []);
  const followOffset = useCallback(
    (offset: number) => backToTopButton.current?.followOffset(offset),
    [],
  );
  const actions = useMemo(
    () => <TopActions actionList={actionList} verticalActions={verticalActions} />,
    [actionList, verticalActions],
  );
  const footer: ScrollListFooterProps = {
    isEmpty,
    // What an empty list says of the search before is no answer to the one that loads.
    isListEnd: isListEnd && !(isEmpty && loadingList),
    moreLoading,
    emptyText,
    onRetry: hasFailed && !loadingList && !moreLoading ? handleRetry : undefined,
    translator,
    style: styleFooter,
  };
  const rowsStyle = useMemo(() => [styles.rows, style], [style]);

  return (
    <FooterContext value={footer}>
      <View style={styles.container}>
        {isSlow && (
          <View style={styles.loading}>
            <ActivityIndicator size="large" color={Colors.text} />
          </View>
        )}
        {/* Hidden rows keep their place for the answer. */}
        <View aria-hidden={isSlow} style={[styles.container, isSlow && styles.hidden]}>
          {!horizontal && <BackToTopButton ref={backToTopButton} onPress={scrollToTop} />}
          {isEmpty && actions}
          <VirtualList
            ref={list}
            data={data}
            renderItem={renderItem}
            header={isEmpty ? null : actions}
            footer={FOOTER}
            horizontal={horizontal}
            scrollEnabled={isScrollEnabled}
            style={rowsStyle}
            onEndReached={handleEndReached}
            onRefresh={disabledRefresh ? undefined : handleRefresh}
            onScrollOffset={followOffset}
            onVisibleRowsChange={handleVisibleRows}
          />
        </View>
      </View>
    </FooterContext>
  );
}

/** A paged list. It never loads by itself: it asks its caller for pages and draws what it is given. */
export const ScrollList = memo(ScrollListView) as typeof ScrollListView;

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%' },
  loading: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center' },
  hidden: { opacity: 0, pointerEvents: 'none' },
  rows: { paddingTop: 7 },
});
