import { useMemo } from 'react';
import { searchPrintingTemplate } from '../printing/printTemplateSlice';
import type { ServerRecord } from '../server/ServerRecord';
import { useSelector } from '../store/useSelector';
import { displayItemName } from '../utils/displayItem';
import { type RecordSearchBarProps, StoreSearchBar } from './StoreSearchBar';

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
