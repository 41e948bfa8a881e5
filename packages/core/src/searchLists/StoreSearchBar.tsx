import { AutoCompleteSearch, type AutoCompleteSearchProps, useStableCallback } from '@yav/ui';
import { useCallback, useEffect, useState } from 'react';
import { useAppReturn } from '../dates/useAppReturn';
import type { CaptureKey } from '../scanning/CaptureKey';
import { ScannerAutocompleteSearch } from '../scanning/ScannerAutocompleteSearch';
import { useReturnEffect } from '../screens/useReturnEffect';
import { hasFailed } from '../store/createServerAction';
import type { ListPlace } from '../store/places';
import { useDispatch } from '../store/useDispatch';
import { useOwnList } from '../store/useOwnList';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { useSameData } from '../values/useSameData';
import { noteOtherSearch, type SliceFunction } from './useListRequests';
import { useOpenText } from './useOpenText';

type PassedOn =
  | 'showDetailsPopup'
  | 'navigate'
  | 'oneFilter'
  | 'changeScreenAfter'
  | 'isScrollViewContainer'
  | 'style';

export type RecordSearchBarProps<T> = {
  defaultValue?: T | string | null;
  onChange?: (record: T | null) => void;
  /** Of the title and, without a `placeholderKey`, of the placeholder. */
  title?: TextKey;
  showTitle?: boolean;
  placeholderKey?: TextKey;
  required?: boolean;
  readonly?: boolean;
  /** The field takes the codes scanned under this key; without one it has no scan icon. */
  scanKey?: CaptureKey;
  /** Hardware scans go to the field as soon as it is shown. */
  isFocus?: boolean;
  /** Called with the search text before each request. */
  onFetchDataAction?: (searchValue?: string | null) => void;
} & Pick<AutoCompleteSearchProps<T>, PassedOn>;

type StoreSearchBarProps<T> = RecordSearchBarProps<T> &
  Pick<AutoCompleteSearchProps<T>, 'displayValue'> & {
    /** Records that are at hand: they are offered in place of what a search brings. */
    objectList?: T[] | null;
    /** Those are still being read. */
    loadingList?: boolean;
    /** The list of the store that is searched. */
    place?: ListPlace<T>;
    /** Searches where the caller knows no place. */
    sliceFunction?: SliceFunction;
    /** Keys of the search action beside text and page: plain data, compared by what it says. */
    sliceFunctionData?: object;
    /** While a record is chosen nothing is searched; the other records are read all the same. */
    readsAhead?: boolean;
  };

/** A field that picks one of the records that a store action searches. */
export function StoreSearchBar<T extends object>({
  defaultValue = null,
  onChange,
  title,
  showTitle = true,
  placeholderKey = title,
  showDetailsPopup = true,
  scanKey,
  isFocus,
  onFetchDataAction,
  objectList,
  place,
  sliceFunction = place?.searchPage,
  sliceFunctionData,
  readsAhead = false,
  ...search
}: StoreSearchBarProps<T>) {
  const dispatch = useDispatch();
  const { t } = useTranslator();
  const givenSearch = useSameData(sliceFunctionData);
  const reportFetch = useStableCallback(onFetchDataAction);
  // The store keeps one list for all who search the same records: its rows may answer another.
  const [ownList, read] = useOwnList(place, givenSearch);
  // The user may have left the screen open for days.
  const [isOutdated, setIsOutdated] = useState(false);
  useReturnEffect(() => setIsOutdated(true));
  useAppReturn(() => setIsOutdated(true));

  const fetchData = useCallback(
    async ({ page = 0, searchValue }: { page?: number; searchValue?: string | null }) => {
      setIsOutdated(false);
      reportFetch(searchValue);
      if (!sliceFunction) return true;
      noteOtherSearch(place?.search ?? sliceFunction);
      return !hasFailed(
        await read({ ...givenSearch, page, searchValue }, (request) =>
          dispatch(sliceFunction(request)),
        ),
      );
    },
    [dispatch, sliceFunction, place, givenSearch, reportFetch, read],
  );

  const isReadAhead = readsAhead && defaultValue != null;
  useEffect(() => {
    if (isReadAhead) void fetchData({});
  }, [isReadAhead, fetchData]);

  // Where nothing is searched no record is an answer to the text.
  const isSearched = sliceFunction !== undefined;
  const placeholder = placeholderKey && t(placeholderKey);
  const field = {
    ...search,
    ...(objectList ? { objectList, isListEnd: !isSearched, selectLastItem: isSearched } : ownList),
    isOutdated,
    title: showTitle && title ? t(title) : undefined,
    placeholder,
    onOpenText: useOpenText('Base_TextIsNoRecord', placeholder),
    value: defaultValue,
    onChangeValue: onChange,
    fetchData,
    showDetailsPopup,
  };
  if (!scanKey) return <AutoCompleteSearch<T> {...field} translator={t} />;
  return <ScannerAutocompleteSearch<T> {...field} scanKeySearch={scanKey} isFocus={isFocus} />;
}
