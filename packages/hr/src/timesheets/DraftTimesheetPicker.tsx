import { formatDate, useTranslator } from '@yav/core';
import { createDraftPicker } from '../shared/createDraftPicker';
import type { TimesheetRecord } from './TimesheetRecord';
import { timesheetReducer } from './timesheetSlice';

/** Offers the user's drafts by their days. */
export const DraftTimesheetPicker = createDraftPicker<TimesheetRecord>({
  place: timesheetReducer.places.draftTimesheetList,
  title: 'Hr_TimesheetToLink',
  isHiddenWithoutDrafts: true,
  useDisplay: () => {
    const { t } = useTranslator();
    const writeDay = (date?: string | null) => formatDate(date, t('Base_DateFormat'));
    return ({ fromDate, toDate }) => `${writeDay(fromDate)} - ${writeDay(toDate)}`;
  },
});
