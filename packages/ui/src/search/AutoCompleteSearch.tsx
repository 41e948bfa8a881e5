import { type ComponentRef, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { OUTSIDE_INDICATOR, useClickOutside } from '../config/useClickOutside';
import type { OpenTextListener } from '../inputs/OpenTextListener';
import { SelectionContainer } from '../inputs/SelectionContainer';
import { takesDropdownRoom } from '../inputs/takesDropdownRoom';
import { getDropdownHeight } from '../selects/getDropdownHeight';
import { useDropdown } from '../selects/useDropdown';
import { useStableCallback } from '../utils/hooks';
import type { Translator } from '../utils/texts';
import { SearchBar } from './SearchBar';
import { SearchDetailsPopUp } from './SearchDetailsPopUp';
import type { SearchPageRequest } from './SearchPageRequest';
import { useRecordSearch } from './useRecordSearch';
import type { KeepRecord } from './useReplacedRecord';

/** `fetchData` must keep its identity while it searches the same records: a new one searches again. */
export type AutoCompleteSearchProps<T> = {
  title?: string;
  objectList?: T[] | null;
  /** The chosen record, or a text to search for (a scanned code). */
  value?: T | string | null;
  required?: boolean;
  readonly?: boolean;
  onChangeValue?: (record: T | null) => void;
  /** For a save that waits for the text. Must keep its identity. */
  onOpenText?: OpenTextListener;
  onKeepRecord?: KeepRecord<T>;
  fetchData?: (request: SearchPageRequest) => unknown;
  displayValue: (record: T) => string;
  placeholder?: string;
  /** A choice empties the field instead of showing the record's text. */
  changeScreenAfter?: boolean;
  /** With `oneFilter`, each change of this value empties the field. */
  navigate?: unknown;
  /** No dropdown: the text filters a list that the caller shows. */
  oneFilter?: boolean;
  onSelection?: () => void;
  onScanPress?: () => void;
  scanIconColor?: string | null;
  /** A record that alone answers the text is chosen at once. */
  selectLastItem?: boolean;
  /** The search icon opens the list of all results. */
  showDetailsPopup?: boolean;
  loadingList?: boolean;
  moreLoading?: boolean;
  isListEnd?: boolean;
  /** The last search has brought no answer: that there are no records isn't known. */
  hasFailed?: boolean;
  /** The records may be old: the next touch searches them again. */
  isOutdated?: boolean;
  translator?: Translator;
  isScrollViewContainer?: boolean;
  style?: StyleProp<ViewStyle>;
};

const fetchNothing = () => {};

export function AutoCompleteSearch<T extends object>({
  title,
  objectList,
  value = null,
  required = false,
  readonly = false,
  onChangeValue,
  onOpenText,
  onKeepRecord,
  fetchData = fetchNothing,
  displayValue,
  placeholder,
  changeScreenAfter = false,
  navigate = false,
  oneFilter = false,
  onSelection,
  onScanPress,
  scanIconColor = null,
  selectLastItem = true,
  showDetailsPopup = false,
  loadingList,
  moreLoading,
  isListEnd,
  hasFailed,
  isOutdated,
  translator,
  isScrollViewContainer = false,
  style,
}: AutoCompleteSearchProps<T>) {
  const inputRef = useRef<ComponentRef<typeof TextInput>>(null);
  const leaveInput = useCallback(() => inputRef.current?.blur(), []);
  const { wrapperRef, isOpen, setIsOpen, raisedStyle } = useDropdown({
    onTouchOutside: leaveInput,
    isBare: oneFilter,
    isEmpty: !objectList?.length,
    isTyped: !onOpenText,
  });
  const [isPopupOpen, setIsPopupOpen] = useState(false);
  const touchPlace = useClickOutside({ wrapperRef });
  const hasFocus = useRef(false);
  // A scanned text must not open anything over the field that the user is in.
  const changeDropdown = (isWanted: boolean) =>
    setIsOpen(isWanted && (hasFocus.current || touchPlace !== OUTSIDE_INDICATOR));

  const field = useRecordSearch<T>({
    objectList,
    value,
    displayValue,
    onChangeValue,
    fetchData,
    loadingList,
    selectLastItem,
    changeScreenAfter,
    onDropdownChange: changeDropdown,
    onOpenText: readonly ? undefined : onOpenText,
    onKeepRecord,
  });
  const { text, isSelected, changeText, selectRecord, clear, emptyText, takeRow } = field;

  const handleSelect = useStableCallback((record?: T | null) => {
    if (record != null) {
      leaveInput();
      setIsPopupOpen(false);
      selectRecord(record);
    }
  });
  const selectRow = useStableCallback((record?: T) => {
    if (record) takeRow(record, handleSelect);
  });
  const openPopup = () => {
    field.pauseSearch();
    setIsOpen(false);
    setIsPopupOpen(true);
  };
  const closePopup = (searchedText: string | null) => {
    setIsPopupOpen(false);
    // The list answers what was last searched there.
    if (searchedText !== (text || null)) field.searchAgain();
  };

  useEffect(() => {
    if (oneFilter && navigate != null) {
      emptyText();
    }
  }, [oneFilter, navigate, emptyText]);

  // Before the first answer nobody knows that there is nothing. A text that rests is searched again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: both make the question.
  const question = useMemo(() => ({}), [text, fetchData]);
  const [answered, setAnswered] = useState<object>();
  useEffect(() => (loadingList ? () => setAnswered(question) : undefined), [loadingList, question]);
  const isUnknown = loadingList === true && !objectList?.length && answered !== question;
  const showsDropdown = isOpen && !oneFilter && !isUnknown;
  const hasFoundNothing = !objectList?.length && !isUnknown && !hasFailed;
  const reservedRoom =
    isScrollViewContainer && isOpen && !takesDropdownRoom
      ? { marginBottom: getDropdownHeight(objectList) }
      : undefined;

  return (
    <View
      ref={wrapperRef}
      collapsable={false}
      style={[styles.container, raisedStyle, reservedRoom, style]}
    >
      <SearchBar
        inputRef={inputRef}
        title={title}
        valueTxt={text}
        placeholder={placeholder}
        required={required}
        readonly={readonly}
        selected={isSelected}
        onChangeTxt={changeText}
        onClearPress={clear}
        onSelection={() => {
          hasFocus.current = true;
          // A browser gives a chosen record's field the focus back when a pop-up closes.
          setIsOpen(!isSelected);
          // There may be other records by now, or a network.
          if (isOutdated || hasFailed) field.searchAgain();
          onSelection?.();
        }}
        onEndFocus={() => {
          hasFocus.current = false;
        }}
        onScanPress={onScanPress}
        scanIconColor={scanIconColor}
        onSearchPress={openPopup}
        disableSearchPress={!showDetailsPopup}
      />
      {showsDropdown && (
        <SelectionContainer
          objectList={Array.isArray(objectList) ? objectList : []}
          displayValue={displayValue}
          handleSelect={selectRow}
          handleMoreResult={openPopup}
          hasFailed={hasFailed}
          translator={translator}
        />
      )}
      {isPopupOpen && (
        <SearchDetailsPopUp
          objectList={objectList}
          value={text}
          // After an unknown code the record is looked for among all.
          startText={isSelected || hasFoundNothing ? null : text}
          placeholder={placeholder}
          displayValue={displayValue}
          onClose={closePopup}
          hasFailed={hasFailed}
          onSelect={handleSelect}
          fetchData={fetchData}
          loadingList={loadingList}
          moreLoading={moreLoading}
          isListEnd={isListEnd}
          selectLastItem={selectLastItem}
          translator={translator}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '90%', alignSelf: 'center' },
});
