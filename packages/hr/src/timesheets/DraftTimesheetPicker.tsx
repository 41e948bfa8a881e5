import { useDateFormat } from '@yav/core';
import { createDraftPicker } from '../shared/createDraftPicker';
import type { TimesheetRecord } from './TimesheetRecord';
import { timesheetReducer } from './timesheetSlice';

/** Offers the user's drafts by their days. */
export const DraftTimesheetPicker = createDraftPicker<TimesheetRecord>({
  place: timesheetReducer.places.draftTimesheetList,
  title: 'Hr_TimesheetToLink',
  isHiddenWithoutDrafts: true,
  useDisplay: () => {
    const formatDay = useDateFormat();
    // One may be open-ended.
    return ({ fromDate, toDate }) => [fromDate, toDate].filter(Boolean).map(formatDay).join(' - ');
  },
});
