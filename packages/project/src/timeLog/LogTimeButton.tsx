import { isDone, useFormRun, useTranslator } from '@yav/core';
import { getTimesheetLineBody } from '@yav/hr';
import { Button } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { createTimeLog } from './timeLogSlice';

/** Stands within the form of spent time, and empties it as soon as the server has the time. */
export function LogTimeButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslator();
  const { run, isRunning } = useFormRun({
    needRequiredFields: true,
    savesRecord: true,
    customAction: async ({ objectState, dispatch, handleReset }) => {
      const completed = await dispatch(
        createTimeLog({ timesheetLine: getTimesheetLineBody(objectState) }),
      );
      if (isDone(completed)) handleReset();
      return completed;
    },
  });
  return <Button title={t('Base_Create')} disabled={isRunning} onPress={run} style={style} />;
}
