import { HeaderContainer } from '@yav/ui';
import type { ReactNode } from 'react';

export type SearchHeaderProps = {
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

export function SearchViewHeader({
  isHideableSearch = false,
  topFixedItems,
  fixedItems,
  headerTopChildren,
  headerChildren,
  chipComponent,
  expandableFilter = true,
  searchBar,
}: SearchHeaderProps & { searchBar: ReactNode }) {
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
