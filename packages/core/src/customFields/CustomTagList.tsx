import { TagList } from '@yav/ui';
import { useCallback, useMemo } from 'react';
import { useAnswer } from '../server/useAnswer';
import type { ServerRecord } from '../values/records';
import type { CustomWidgetProps } from './CustomWidgetProps';
import { fetchData } from './customFieldApi';

type CustomTagListProps = Pick<
  CustomWidgetProps<{ id: number }[]>,
  'style' | 'title' | 'defaultValue'
> & { targetModel?: string | null };

const SHOWN_FIELDS = ['fullName', 'name'];

/** The records that a record links to; they are changed on the server. */
export function CustomTagList({ style, title, defaultValue, targetModel }: CustomTagListProps) {
  const fetchRecords = useCallback(async (): Promise<ServerRecord[]> => {
    if (!targetModel || !defaultValue?.length) return [];
    const ids = defaultValue.map(({ id }) => id);
    const records = await fetchData({
      modelName: targetModel,
      criteria: [{ fieldName: 'id', operator: 'in', value: ids }],
      searchFields: SHOWN_FIELDS,
    }).catch(() => null);
    return records ?? [];
  }, [targetModel, defaultValue]);
  const { answer: records } = useAnswer(fetchRecords);

  const tags = useMemo(
    () => records?.map(({ fullName, name }, order) => ({ title: fullName ?? name ?? '', order })),
    [records],
  );
  return <TagList style={style} title={title} tags={tags} />;
}
