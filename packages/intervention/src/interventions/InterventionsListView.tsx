/*
 * Shows a searchable list of interventions limited to the given statuses, shared by the screens of
 * the day, of what is planned and of the history. A table describes the place in the store, the
 * row, the filters and the screen to open, and RecordListScreen does the rest. Status names are
 * turned into the server's numbers only at render.
 */
import {
  dayFilter,
  RecordListScreen,
  type RecordListTable,
  selectionFilter,
  toggleFilter,
  useTypes,
  type ValueName,
} from '@yav/core';
import { useState } from 'react';
import type { InterventionRecord } from './InterventionRecord';
import { InterventionRow } from './InterventionRow';
import { interventionReducer } from './interventionSlice';

type InterventionsListViewProps = {
  /** Names of the statuses that the list holds. */
  statuses: readonly ValueName<'Intervention'>[];
  /** Opens on the interventions of this day. */
  startsToday?: boolean;
};

const createTable = ({
  statuses,
  startsToday,
}: InterventionsListViewProps): RecordListTable<InterventionRecord> => ({
  place: interventionReducer.places.interventionList,
  Card: InterventionRow,
  placeholder: 'Base_Search',
  // An intervention without a number is displayed as an empty text.
  displayRecord: ({ sequence }) => sequence ?? '',
  screen: 'InterventionDetailsScreen',
  param: 'interventionId',
  filters: [
    [
      toggleFilter('userId', {
        start: true,
        // Switched off, the filter passes undefined, which leaves the search open to the
        // interventions of other users.
        getArguments: (isMine, userId) => ({ userId: isMine ? userId : undefined }),
      }),
      dayFilter('date', { startsToday }),
    ],
    selectionFilter('statusSelect', {
      type: 'Intervention',
      keys: statuses,
      isMulti: true,
      isLocal: true,
    }),
  ],
});

/** Interventions of some statuses: those of the user, unless all are asked for. */
export function InterventionsListView(list: InterventionsListViewProps) {
  // Built once when the view mounts, so the table keeps its identity between renders. Later
  // changes of statuses or startsToday don't reach its filters.
  const [table] = useState(() => createTable(list));
  // With the declared selection, Planned, Started and Suspended become 20, 30 and 40 in
  // statusList.
  const status = useTypes().Intervention?.statusSelect;
  return (
    <RecordListScreen
      table={table}
      search={{ statusList: list.statuses.map((name) => status?.[name]) }}
    />
  );
}
