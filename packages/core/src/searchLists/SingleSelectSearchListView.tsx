import { SingleSelectScrollList, type SingleSelectScrollListProps } from '@yav/ui';
import { SearchView, type SearchViewProps } from './SearchListView';

type SelectListProps<T> = SingleSelectScrollListProps<T>;

type SingleSelectSearchListViewProps<T> = SearchViewProps<T> &
  Pick<
    SelectListProps<T>,
    'keyField' | 'defaultSelected' | 'buttonSize' | 'scrollStyle' | 'rowStyle'
  > & {
    renderListItem: SelectListProps<T>['renderItem'];
    onChangeSelect: SelectListProps<T>['onChange'];
  };

/** A search list from which the user picks one record. */
export const SingleSelectSearchListView = <T extends object>({
  renderListItem,
  onChangeSelect,
  keyField,
  defaultSelected,
  buttonSize,
  scrollStyle,
  rowStyle,
  ...props
}: SingleSelectSearchListViewProps<T>) => (
  <SearchView<T>
    {...props}
    renderList={(list) => (
      <SingleSelectScrollList<T>
        {...list}
        renderItem={renderListItem}
        onChange={onChangeSelect}
        keyField={keyField}
        defaultSelected={defaultSelected}
        buttonSize={buttonSize}
        scrollStyle={scrollStyle}
        rowStyle={rowStyle}
      />
    )}
  />
);
