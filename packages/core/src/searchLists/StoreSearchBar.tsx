import { AutoCompleteSearch, type AutoCompleteSearchProps, useStableCallback } from '@yav/ui';
import { useCallback } from 'react';
import type { CaptureKey } from '../scanning/CaptureKey';
import { ScannerAutocompleteSearch } from '../scanning/ScannerAutocompleteSearch';
import { hasFailed } from '../store/createServerAction';
import { useDispatch } from '../store/useDispatch';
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
  Pick<
    AutoCompleteSearchProps<T>,
    'objectList' | 'loadingList' | 'moreLoading' | 'isListEnd' | 'displayValue'
  > & {
    /** Searches `objectList` anew; absent where it is all that there is. */
    sliceFunction?: SliceFunction;
    /** Keys of the search action beside text and page: plain data, compared by what it says. */
    sliceFunctionData?: object;
  };

/** A field that picks a record from a paged list of the store. */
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
  sliceFunction,
  sliceFunctionData,
  ...search
}: StoreSearchBarProps<T>) {
  const dispatch = useDispatch();
  const { t } = useTranslator();
  const givenSearch = useSameData(sliceFunctionData);
  const reportFetch = useStableCallback(onFetchDataAction);

  const fetchData = useCallback(
    async ({ page = 0, searchValue }: { page?: number; searchValue?: string | null }) => {
      reportFetch(searchValue);
      if (!sliceFunction) return true;
      noteOtherSearch(sliceFunction);
      return !hasFailed(await dispatch(sliceFunction({ ...givenSearch, page, searchValue })));
    },
    [dispatch, sliceFunction, givenSearch, reportFetch],
  );

  const placeholder = placeholderKey && t(placeholderKey);
  const field = {
    ...search,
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
