import { useCreationHeader, useSelector } from '@yav/core';
import { useState } from 'react';
import { MODEL } from '../models/MODEL';

/** Gives the header of the timesheets its "+", and tells whether it has been pressed. */
export function useTimesheetCreation() {
  const isAllowed = useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.isManualCreationOfTimesheetAllowed === true,
  );
  const [isCreating, setIsCreating] = useState(false);
  useCreationHeader('hr_timesheets_list', {
    key: 'newTimesheet',
    title: 'Hr_CreateTimesheet',
    model: MODEL.Timesheet,
    isHidden: !isAllowed,
    onPress: () => setIsCreating(true),
  });
  return { isCreating, endCreation: () => setIsCreating(false) };
}
