import { useMemo } from 'react';
import { type RecordSearchBarProps, StoreSearchBar } from '../searchLists/StoreSearchBar';
import { useSelector } from '../store/useSelector';
import type { ServerRecord } from '../values/records';
import { displayItemName } from '../values/records';
import { searchPrintingTemplate } from './printTemplateSlice';

type PrintTemplateSearchBarProps = Pick<
  RecordSearchBarProps<ServerRecord>,
  'defaultValue' | 'onChange' | 'title' | 'required' | 'readonly' | 'style'
> & {
  /** The templates that are offered. */
  idList?: number[];
};

export function PrintTemplateSearchBar({
  idList,
  title = 'Base_PrintTemplate',
  required = true,
  ...props
}: PrintTemplateSearchBarProps) {
  const { printTemplateList, loadingList, moreLoading, isListEnd } = useSelector(
    (state) => state.printTemplate,
  );
  const offered = useMemo(() => ({ idList }), [idList]);

  return (
    <StoreSearchBar<ServerRecord>
      {...props}
      title={title}
      required={required}
      objectList={printTemplateList}
      loadingList={loadingList}
      moreLoading={moreLoading}
      isListEnd={isListEnd}
      displayValue={displayItemName}
      sliceFunction={searchPrintingTemplate}
      sliceFunctionData={offered}
    />
  );
}
