import { createRecordPicker } from '../searchLists/createRecordPicker';
import type { RecordSearchBarProps } from '../searchLists/StoreSearchBar';
import { displayItemName, type ServerRecord } from '../values/records';
import { PRINT_TEMPLATES } from './printTemplateSlice';

type Offered = {
  /** The templates that are offered. */
  idList?: number[];
};

const TemplatePicker = createRecordPicker<ServerRecord, Offered>({
  place: PRINT_TEMPLATES,
  display: displayItemName,
  title: 'Base_PrintTemplate',
  useSearch: ({ idList }) => ({ idList }),
});

export const PrintTemplateSearchBar = (props: RecordSearchBarProps<ServerRecord> & Offered) => (
  <TemplatePicker required {...props} />
);
