import {
  useDispatch,
  useFreshButton,
  useNavigation,
  useSaveOnce,
  useSelector,
  useTranslator,
} from '@yav/core';
import { Alert, Label, readDate } from '@yav/ui';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { findNewest } from '../shared/findNewest';
import { DraftTimesheetPicker } from '../timesheets/DraftTimesheetPicker';
import { getPeriod } from '../timesheets/getPeriod';
import { type Period, PeriodFields } from '../timesheets/PeriodFields';
import type { TimesheetRecord } from '../timesheets/TimesheetRecord';
import { addTimerTimesheet, createTimesheet } from '../timesheets/timesheetActions';
import { TimersOfPeriod } from './TimersOfPeriod';
import { useDeclarationWarning } from './useDeclarationWarning';

type TimerListAlertProps = {
  isAlertVisible: boolean;
  setIsAlertVisible: (isVisible: boolean) => void;
  /** Declares this timer alone; without one the user chooses among those of the period. */
  defaultTimerId?: number;
};

/** Puts timers into a timesheet: a draft, or a new one. */
export const TimerListAlert = ({ isAlertVisible, ...declaration }: TimerListAlertProps) =>
  // What was chosen is forgotten with each closing.
  isAlertVisible && <TimerDeclaration {...declaration} />;

type Chosen = { id: number }[];

const getStart = (): Period => ({ startDate: null, endDate: new Date() });

const getDays = ({ fromDate, toDate: lastDate }: TimesheetRecord): Period => ({
  startDate: readDate(fromDate),
  endDate: readDate(lastDate),
});

function TimerDeclaration({
  setIsAlertVisible,
  defaultTimerId,
}: Omit<TimerListAlertProps, 'isAlertVisible'>) {
  const { t } = useTranslator();
  const { height } = useWindowDimensions();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const [chosen, setChosen] = useState<TimesheetRecord | null>(null);
  const timesheet = useSelector((state) => findNewest(state.timesheet.draftTimesheetList, chosen));
  const [period, setPeriod] = useState(getStart);
  const isSingle = defaultTimerId !== undefined;
  const [timers, setTimers] = useState<Chosen>(isSingle ? [{ id: defaultTimerId }] : []);
  const { warning, isAsking } = useDeclarationWarning(timesheet ? NO_PERIOD : period);
  const isPeriodKnown = period.startDate !== null && period.endDate !== null;

  const changePeriod = (changed: Period) => {
    setPeriod(changed);
    if (!isSingle) setTimers([]);
  };
  const close = () => setIsAlertVisible(false);

  const declare = () => {
    const timerIdList = timers.map(({ id }) => id);
    if (timesheet) {
      const { id: timesheetId, version } = timesheet;
      return dispatch(addTimerTimesheet({ timesheetId, version, timerIdList }));
    }
    const { startDate, endDate } = period;
    return (
      startDate && dispatch(createTimesheet({ ...getPeriod(startDate, endDate), timerIdList }))
    );
  };
  const { save, isSaving } = useSaveOnce(declare, () => {
    close();
    if (navigation.isFocused()) navigation.navigate('TimesheetListScreen');
  });
  const isReady = timers.length > 0 && (timesheet !== null || isPeriodKnown);

  const isFresh = useFreshButton(timesheet?.id);
  return (
    <Alert
      visible
      title={t('Hr_SelectTimers')}
      translator={t}
      style={!isSingle && { height: height * 0.8, maxHeight: height * 0.8 }}
      cancelButtonConfig={{ onPress: close }}
      confirmButtonConfig={{
        title: '',
        width: 50,
        disabled: !isReady || warning !== null || isAsking || isSaving || isFresh,
        onPress: () => save(),
      }}
    >
      {(timesheet !== null || !isPeriodKnown || warning !== null) && (
        <DraftTimesheetPicker
          defaultValue={timesheet}
          onChange={(draft) => {
            setChosen(draft);
            changePeriod(getDays(draft));
          }}
        />
      )}
      {warning && <Label message={t(warning)} />}
      <PeriodFields
        period={period}
        onChange={changePeriod}
        readonly={timesheet !== null}
        isEndRequired
      />
      {!isSingle && <TimersOfPeriod period={period} chosen={timers} onChoose={setTimers} />}
    </Alert>
  );
}

const NO_PERIOD: Period = { startDate: null, endDate: null };
