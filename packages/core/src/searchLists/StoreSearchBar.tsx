import { AutoCompleteSearch, type AutoCompleteSearchProps } from '@yav/ui';
import { useCallback } from 'react';
import { useDispatch } from '../store/useDispatch';
import { useTranslator } from '../translations/useTranslator';
import type { SliceFunction } from './useListRequests';

export type RecordSearchBarProps<T> = {
  defaultValue?: T | null;
  onChange?: (record: T | null) => void;
  /** Translation key of title and placeholder. */
  title?: string;
  showTitle?: boolean;
  required?: boolean;
  readonly?: boolean;
} & Pick<AutoCompleteSearchProps<T>, 'showDetailsPopup' | 'navigate' | 'oneFilter' | 'style'>;

type StoreSearchBarProps<T> = RecordSearchBarProps<T> &
  Pick<
    AutoCompleteSearchProps<T>,
    'objectList' | 'loadingList' | 'moreLoading' | 'isListEnd' | 'displayValue'
  > & {
    title: string;
    sliceFunction: SliceFunction;
    /** Keys of the search action beside text and page; must keep its identity. */
    sliceFunctionData?: object;
  };

/** A field that picks a record from a paged list of the store. */
export function StoreSearchBar<T extends object>({
  defaultValue = null,
  onChange,
  title,
  showTitle = true,
  showDetailsPopup = true,
  sliceFunction,
  sliceFunctionData,
  ...search
}: StoreSearchBarProps<T>) {
  const dispatch = useDispatch();
  const { t } = useTranslator();

  const fetchData = useCallback(
    ({ page = 0, searchValue }: { page?: number; searchValue?: string | null }) =>
      dispatch(sliceFunction({ ...sliceFunctionData, page, searchValue })),
    [dispatch, sliceFunction, sliceFunctionData],
  );

  return (
    <AutoCompleteSearch<T>
      {...search}
      title={showTitle ? t(title) : undefined}
      placeholder={t(title)}
      value={defaultValue}
      onChangeValue={onChange}
      fetchData={fetchData}
      showDetailsPopup={showDetailsPopup}
      translator={t}
    />
  );
}
