import { TagList } from '@yav/ui';
import { useCallback, useMemo } from 'react';
import { getIdCriteria } from '../server/getIdCriteria';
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
    const criteria = getIdCriteria(defaultValue?.map(({ id }) => id));
    if (!targetModel || !criteria) return [];
    const records = await fetchData({
      modelName: targetModel,
      criteria,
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
