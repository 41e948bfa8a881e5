import { useCallback, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Alert } from '../feedback/Alert';
import { ScrollList } from '../lists/ScrollList';
import type { RowInfo } from '../platform/VirtualList';
import { useStableCallback } from '../utils/hooks';
import type { Translator } from '../utils/texts';
import { ItemCard } from './ItemCard';
import { SearchBar } from './SearchBar';
import type { SearchPageRequest } from './SearchPageRequest';
import { useRecordSearch } from './useRecordSearch';

type SearchDetailsPopUpProps<T> = {
  objectList?: T[] | null;
  /** The text of the field that opened the pop-up. */
  value?: string | null;
  /** What is searched at first. */
  startText?: string | null;
  placeholder?: string;
  displayValue: (record: T) => string;
  /** Gets the text that the list answers. */
  onClose: (searchedText: string | null) => void;
  onSelect: (record: T | null) => void;
  fetchData: (request: SearchPageRequest) => unknown;
  loadingList?: boolean;
  moreLoading?: boolean;
  isListEnd?: boolean;
  hasFailed?: boolean;
  /** As the field takes it. */
  selectLastItem?: boolean;
  translator?: Translator;
};

/** Every result of a search, page by page, with a search field of its own. Mounted while open. */
export function SearchDetailsPopUp<T extends object>({
  objectList,
  value = null,
  startText = null,
  placeholder,
  displayValue,
  onClose,
  onSelect,
  fetchData,
  loadingList,
  moreLoading,
  isListEnd,
  hasFailed,
  selectLastItem,
  translator,
}: SearchDetailsPopUpProps<T>) {
  const { height } = useWindowDimensions();
  const field = useRecordSearch<T>({
    objectList,
    startText,
    displayValue,
    onChangeValue: onSelect,
    fetchData,
    loadingList,
    selectLastItem,
  });
  const { takeRow, pauseSearch } = field;
  const searchValue = field.text || null;
  // Nobody is typing the text that it opens with.
  useEffect(() => pauseSearch(), [pauseSearch]);
  const fetchPage = useStableCallback((page: number) => {
    // To search the same text again would take the further pages away.
    if (page > 0) pauseSearch();
    return fetchData({ page, searchValue });
  });
  const renderRecord = useCallback(
    ({ item }: RowInfo<T>) => {
      const title = displayValue(item);
      return (
        <ItemCard
          title={title}
          isSelected={value === title}
          onSelect={() => takeRow(item, onSelect)}
        />
      );
    },
    [displayValue, takeRow, onSelect, value],
  );

  return (
    <Alert
      visible
      translator={translator}
      style={{ height: height * 0.9, maxHeight: height * 0.9 }}
      cancelButtonConfig={{ showInHeader: true, onPress: () => onClose(searchValue) }}
    >
      <View style={styles.content}>
        <SearchBar
          valueTxt={field.text}
          placeholder={placeholder}
          onChangeTxt={field.changeText}
          onClearPress={field.clear}
          disableSearchPress
        />
        <ScrollList
          data={objectList}
          renderItem={renderRecord}
          fetchData={fetchPage}
          question={searchValue}
          loadingList={loadingList}
          moreLoading={moreLoading}
          isListEnd={isListEnd}
          hasFailed={hasFailed}
          translator={translator}
        />
      </View>
    </Alert>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, width: '100%' },
});
