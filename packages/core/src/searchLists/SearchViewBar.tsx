import { AutoCompleteSearch } from '@yav/ui';
import { ScannerAutocompleteSearch } from '../scanning/ScannerAutocompleteSearch';
import { useTranslator } from '../translations/useTranslator';

export type SearchBarProps<T> = {
  list?: T[] | null;
  loading?: boolean;
  /** Gets the record that the bar chooses, and null when the bar is emptied. */
  onChangeSearchValue?: (record: T | null) => void;
  displaySearchValue?: (record: T) => string;
  searchPlaceholder?: string;
  /** Each change empties the bar: the screen flips it after it has opened a record. */
  searchNavigate?: unknown;
  scanKeySearch?: string;
};

export type SearchViewBarProps<T> = SearchBarProps<T> & {
  fetchData: (request: { page?: number; searchValue?: string | null }) => unknown;
  /** Hardware scans go to the bar as soon as it shows. */
  isArmed?: boolean;
};

const displayNothing = () => '';

/** The search bar of a list: its text filters the list, and a lone answer is chosen. */
export function SearchViewBar<T extends object>({
  list,
  loading,
  onChangeSearchValue,
  displaySearchValue = displayNothing,
  searchPlaceholder,
  searchNavigate,
  scanKeySearch,
  fetchData,
  isArmed = true,
}: SearchViewBarProps<T>) {
  const { t } = useTranslator();
  const search = {
    objectList: list,
    loadingList: loading,
    onChangeValue: onChangeSearchValue,
    displayValue: displaySearchValue,
    placeholder: searchPlaceholder,
    navigate: searchNavigate,
    oneFilter: true,
    fetchData,
  };
  if (!scanKeySearch) return <AutoCompleteSearch<T> {...search} translator={t} />;
  return (
    <ScannerAutocompleteSearch<T> {...search} scanKeySearch={scanKeySearch} isFocus={isArmed} />
  );
}
