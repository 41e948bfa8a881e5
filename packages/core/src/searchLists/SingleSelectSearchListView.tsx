import { SingleSelectScrollList, type SingleSelectScrollListProps } from '@yav/ui';
import { useTranslator } from '../translations/useTranslator';
import { type SearchViewProps, useSearchView } from './SearchListView';
import { SearchViewBar } from './SearchViewBar';
import { SearchViewHeader } from './SearchViewHeader';

type SelectListProps<T> = SingleSelectScrollListProps<T>;

export type SingleSelectSearchListViewProps<T> = SearchViewProps<T> &
  Pick<
    SelectListProps<T>,
    'keyField' | 'defaultSelected' | 'buttonSize' | 'scrollStyle' | 'rowStyle'
  > & {
    renderListItem: SelectListProps<T>['renderItem'];
    onChangeSelect: SelectListProps<T>['onChange'];
  };

/** A search list from which the user picks one record. */
export function SingleSelectSearchListView<T extends object>({
  renderListItem,
  onChangeSelect,
  keyField,
  defaultSelected,
  buttonSize,
  scrollStyle,
  rowStyle,
  ...props
}: SingleSelectSearchListViewProps<T>) {
  const { t } = useTranslator();
  const { fetchSearch, fetchPage, hasFailed } = useSearchView(props);

  return (
    <>
      <SearchViewHeader
        {...props}
        searchBar={<SearchViewBar<T> {...props} fetchData={fetchSearch} />}
      />
      <SingleSelectScrollList<T>
        data={props.list}
        loadingList={props.loading}
        moreLoading={props.moreLoading}
        isListEnd={props.isListEnd}
        hasFailed={hasFailed}
        renderItem={renderListItem}
        fetchData={fetchPage}
        onChange={onChangeSelect}
        keyField={keyField}
        defaultSelected={defaultSelected}
        buttonSize={buttonSize}
        scrollStyle={scrollStyle}
        rowStyle={rowStyle}
        translator={t}
      />
    </>
  );
}
