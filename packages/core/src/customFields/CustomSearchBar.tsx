import { AutoCompleteSearch } from '@yav/ui';
import { useCallback } from 'react';
import { useOpenText } from '../searchLists/useOpenText';
import { useAnswer } from '../server/useAnswer';
import { useTranslator } from '../translations/useTranslator';
import type { ServerRecord } from '../values/records';
import type { CustomWidgetProps } from './CustomWidgetProps';
import { fetchModelFields } from './customFieldApi';
import type { StudioField } from './StudioField';
import { useDataSearch } from './useDataSearch';

const NAME_ONLY = ['name'];

/** Links to one record of another model. */
export function CustomSearchBar({
  style,
  title,
  defaultValue,
  onChange,
  required,
  readonly,
  item: { targetModel, domain },
}: CustomWidgetProps<ServerRecord> & { item: StudioField }) {
  const { t } = useTranslator();
  const fetchSearchFields = useCallback(
    () => fetchModelFields({ modelName: targetModel }),
    [targetModel],
  );
  const searchFields = useAnswer(fetchSearchFields).answer ?? NAME_ONLY;
  const { list, search } = useDataSearch({
    modelName: targetModel,
    domain,
    searchFields,
  });
  const displayValue = useCallback(
    // A link that was set on the server may hold other fields than those searched here.
    (record: ServerRecord) => record[searchFields[0]] ?? record.fullName ?? record.name ?? '',
    [searchFields],
  );

  return (
    <AutoCompleteSearch<ServerRecord>
      style={style}
      title={title}
      placeholder={title}
      {...list}
      value={defaultValue}
      required={required}
      readonly={readonly}
      onChangeValue={onChange}
      onOpenText={useOpenText('Base_TextIsNoRecord')}
      fetchData={search}
      displayValue={displayValue}
      showDetailsPopup
      oneFilter
      translator={t}
    />
  );
}
