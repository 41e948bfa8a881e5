import { type RecordListTable, useSelector } from '@yav/core';
import { ReportListScreen } from '../shared/ReportListScreen';
import { TimesheetCreationAlert } from './TimesheetCreationAlert';
import { OwnTimesheetRow, TimesheetToValidateRow } from './TimesheetDetailCard';
import { timesheetStatusFilter } from './TimesheetFilters';
import type { TimesheetRecord } from './TimesheetRecord';
import { timesheetReducer } from './timesheetSlice';
import { useNeedsValidation, useShownTimesheets } from './useShownStatus';
import { useTimesheetCreation } from './useTimesheetCreation';

const { myTimesheetList, timesheetToValidateList } = timesheetReducer.places;

const opening = { screen: 'TimesheetDetailsScreen', param: 'timesheetId' } as const;

const OWN: RecordListTable<TimesheetRecord> = {
  ...opening,
  place: myTimesheetList,
  Card: OwnTimesheetRow,
  useRows: useShownTimesheets,
  filters: [timesheetStatusFilter],
};

const TO_VALIDATE: RecordListTable<TimesheetRecord> = {
  ...opening,
  place: timesheetToValidateList,
  Card: TimesheetToValidateRow,
  placeholder: 'Hr_Employee',
  keepsFound: true,
};

export function TimesheetListScreen() {
  const { isCreating, endCreation } = useTimesheetCreation();
  return (
    <>
      <ReportListScreen
        own={{ title: 'Hr_MyTimesheets', table: OWN }}
        toValidate={{ title: 'Hr_ToValidate', table: TO_VALIDATE }}
        isValidated={useNeedsValidation()}
        occasion={useSelector(({ timesheet }) => timesheet.timesheetWrites)}
      />
      <TimesheetCreationAlert isOpen={isCreating} onCancel={endCreation} />
    </>
  );
}
