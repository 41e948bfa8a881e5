import { RecordSummary, useTypeHelpers, useTypes } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import type { EventRecord } from './EventRecord';

export function EventHeader({ event }: { event: EventRecord }) {
  const { Event } = useTypes();
  const { getItemTitle } = useTypeHelpers();
  const { plannedColor } = useThemeColor();
  return (
    <RecordSummary
      title={event.subject}
      badges={[
        { title: getItemTitle(Event?.statusSelect, event.statusSelect) },
        { title: getItemTitle(Event?.typeSelect, event.typeSelect), color: plannedColor },
      ]}
    />
  );
}
