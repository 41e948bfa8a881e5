import { useDispatch, useNavigation, useSaveOnce, useSelector, useTranslator } from '@yav/core';
import { Alert } from '@yav/ui';
import { useState } from 'react';
import { getPeriod } from './getPeriod';
import { type Period, PeriodFields } from './PeriodFields';
import { createTimesheet } from './timesheetActions';

const NO_PERIOD: Period = { startDate: null, endDate: null };

type TimesheetCreationAlertProps = { isOpen: boolean; onCancel: () => void };

/** Creates a timesheet for a period. It stays, with its dates, until the server has done it. */
export function TimesheetCreationAlert({ isOpen, onCancel }: TimesheetCreationAlertProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const opensDetails = useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.isLineCreationOfTimesheetDetailsAllowed === true,
  );
  const [period, setPeriod] = useState(NO_PERIOD);
  const { startDate, endDate } = period;

  const close = () => {
    setPeriod(NO_PERIOD);
    onCancel();
  };
  const { save, isSaving } = useSaveOnce(
    () => startDate && dispatch(createTimesheet(getPeriod(startDate, endDate))),
    ({ payload }) => {
      close();
      const timesheetId = payload?.timesheetId;
      if (opensDetails && timesheetId != null && navigation.isFocused()) {
        navigation.navigate('TimesheetDetailsScreen', { timesheetId, isManualCreation: true });
      }
    },
  );

  return (
    <Alert
      visible={isOpen}
      title={t('Hr_CreateTimesheet')}
      translator={t}
      cancelButtonConfig={{ onPress: close }}
      confirmButtonConfig={{
        title: '',
        width: 50,
        disabled: startDate === null || isSaving,
        onPress: () => save(),
      }}
    >
      <PeriodFields period={period} onChange={setPeriod} />
    </Alert>
  );
}
