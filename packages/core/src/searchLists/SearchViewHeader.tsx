import { HeaderContainer } from '@yav/ui';
import { memo, type ReactNode } from 'react';
import { SearchViewBar, type SearchViewBarProps } from './SearchViewBar';

export type SearchHeaderProps = {
  /** Without a search bar, only the filters narrow the list. */
  hasSearch?: boolean;
  /** Puts the search bar into the part that folds away. */
  isHideableSearch?: boolean;
  /** Always shown, above and below the search bar. */
  topFixedItems?: ReactNode;
  fixedItems?: ReactNode;
  /** Shown while the header is unfolded, at its top and below the search bar. */
  headerTopChildren?: ReactNode;
  headerChildren?: ReactNode;
  chipComponent?: ReactNode;
  expandableFilter?: boolean;
};

type SearchViewHeaderProps<T> = SearchHeaderProps & SearchViewBarProps<T>;

function Header<T extends object>({
  hasSearch = true,
  isHideableSearch = false,
  topFixedItems,
  fixedItems,
  headerTopChildren,
  headerChildren,
  chipComponent,
  expandableFilter = true,
  ...search
}: SearchViewHeaderProps<T>) {
  const searchBar = hasSearch && <SearchViewBar<T> {...search} />;
  return (
    <HeaderContainer
      expandableFilter={expandableFilter}
      topChildren={headerTopChildren}
      chipComponent={chipComponent}
      fixedItems={
        <>
          {topFixedItems}
          {!isHideableSearch && searchBar}
          {fixedItems}
        </>
      }
    >
      {isHideableSearch && searchBar}
      {headerChildren}
    </HeaderContainer>
  );
}

/** The search bar and what else narrows a list. It isn't drawn anew while further pages load. */
export const SearchViewHeader = memo(Header) as typeof Header;
