import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Alert } from '../feedback/Alert';
import { ScrollList } from '../lists/ScrollList';
import type { RowInfo } from '../platform/VirtualList';
import type { Translator } from '../utils/texts';
import { checkNullString } from '../utils/texts';
import { ItemCard } from './ItemCard';
import { SearchBar } from './SearchBar';
import type { SearchPageRequest } from './SearchPageRequest';
import { useRecordSearch } from './useRecordSearch';

type SearchDetailsPopUpProps<T> = {
  objectList?: T[] | null;
  /** The text of the field that opened the pop-up. */
  value?: string | null;
  placeholder?: string;
  displayValue: (record: T) => string;
  onClose: () => void;
  onSelect: (record: T | null) => void;
  fetchData: (request: SearchPageRequest) => unknown;
  loadingList?: boolean;
  moreLoading?: boolean;
  isListEnd?: boolean;
  translator?: Translator;
};

/** Every result of a search, page by page, with a search field of its own. Mounted while open. */
export function SearchDetailsPopUp<T extends object>({
  objectList,
  value = null,
  placeholder,
  displayValue,
  onClose,
  onSelect,
  fetchData,
  loadingList,
  moreLoading,
  isListEnd,
  translator,
}: SearchDetailsPopUpProps<T>) {
  const { height } = useWindowDimensions();
  const [searchText, setSearchText] = useState<string | null>();

  const sendRequest = useCallback(
    (request: SearchPageRequest) => {
      setSearchText(request.searchValue);
      return fetchData(request);
    },
    [fetchData],
  );
  const fetchPage = useCallback((page: number) => sendRequest({ page }), [sendRequest]);
  const field = useRecordSearch<T>({
    objectList,
    displayValue,
    onChangeValue: onSelect,
    fetchData: sendRequest,
    loadingList,
  });
  const { takeRow } = field;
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
      cancelButtonConfig={{ showInHeader: true, onPress: onClose }}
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
          question={field.text || null}
          loadingList={loadingList}
          moreLoading={moreLoading}
          isListEnd={isListEnd}
          filter={!checkNullString(searchText)}
          translator={translator}
        />
      </View>
    </Alert>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, width: '100%' },
});
