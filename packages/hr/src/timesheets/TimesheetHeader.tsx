import {
  PeriodDisplay,
  RecordSummary,
  useNavigation,
  usePermitted,
  useSelector,
  useTranslator,
  useTwoDecimalFormat,
  useTypes,
} from '@yav/core';
import { CircleButton } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { MODEL } from '../models/MODEL';
import { GroundForRefusal } from '../shared/GroundForRefusal';
import { REPORT_STATUS } from '../shared/REPORT_STATUS';
import type { TimesheetRecord } from './TimesheetRecord';
import { useConvertedTotal } from './useConvertedTotal';

type TimesheetHeaderProps = { timesheet: TimesheetRecord; statusSelect?: number | null };

function useMayAddLines({ statusSelect }: Pick<TimesheetHeaderProps, 'statusSelect'>) {
  const { canCreate } = usePermitted({ modelName: MODEL.TimesheetLine });
  const { readonly } = usePermitted({ modelName: MODEL.Timesheet });
  const isAllowed = useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.isLineCreationOfTimesheetDetailsAllowed === true,
  );
  return isAllowed && statusSelect === REPORT_STATUS.Draft && canCreate && !readonly;
}

/** What the band under the header tells of a timesheet; on a draft, with the way to a new line. */
export function TimesheetHeader({ timesheet, statusSelect }: TimesheetHeaderProps) {
  const { t } = useTranslator();
  const navigation = useNavigation();
  const { Timesheet } = useTypes();
  const { answer: total } = useConvertedTotal(timesheet);
  const formatHours = useTwoDecimalFormat();
  const mayAddLines = useMayAddLines({ statusSelect });
  const { id: timesheetId, fromDate, toDate, company, groundForRefusal } = timesheet;
  const duration = total
    ? `${formatHours(total.periodTotalConvert)}\u00a0${total.periodTotalConvertTitle ?? ''}`
    : '-';
  return (
    <View style={styles.header}>
      <View style={styles.summary}>
        <RecordSummary
          title={<PeriodDisplay startDate={fromDate} endDate={toDate} />}
          texts={[
            `${t('User_Company')} : ${company?.name ?? ''}`,
            `${t('Hr_TotalDuration')} : ${duration}`,
          ]}
          badges={[{ selection: Timesheet?.statusSelect, value: statusSelect }]}
        >
          <GroundForRefusal
            statuses={Timesheet?.statusSelect}
            statusSelect={statusSelect}
            ground={groundForRefusal}
          />
        </RecordSummary>
      </View>
      {mayAddLines && (
        <CircleButton
          size={38}
          iconName="plus-lg"
          accessibilityLabel={t('Base_Add')}
          onPress={() => navigation.navigate('TimesheetLineFormScreen', { timesheetId })}
          style={styles.add}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  summary: { flex: 1 },
  add: { marginRight: 16 },
});
