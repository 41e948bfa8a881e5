import { useTranslator, useTypes } from '@yav/core';
import { FromTo, TitledValue } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { getDates } from '../orders/getDates';
import type { WorkDates } from '../orders/ManufOrderRecord';

type WorkDatesCardProps = {
  type: 'ManufOrder' | 'OperationOrder';
  record: WorkDates & { statusSelect?: number };
};

/** From when to when something is made, and which of both is only planned. */
export function WorkDatesCard({ type, record }: WorkDatesCardProps) {
  const translator = useTranslator();
  const { t } = translator;
  const { statusSelect: statuses } = useTypes()[type] ?? {};
  const { statusSelect: status } = record;
  const isToCome = status === statuses?.Draft || status === statuses?.Planned;
  const [start, end] = getDates(
    status,
    statuses,
    record.plannedStartDateT,
    record.plannedEndDateT,
    record.realStartDateT,
    record.realEndDateT,
    translator,
  );
  return (
    <FromTo
      fromComponent={
        <TitledValue title={t(isToCome ? 'Base_Estimated' : 'Base_Real')} value={start?.value} />
      }
      toComponent={
        <TitledValue
          title={t(status === statuses?.Finished ? 'Base_Real' : 'Base_Estimated')}
          value={end?.value}
        />
      }
      style={styles.dates}
    />
  );
}

const styles = StyleSheet.create({ dates: { marginVertical: 8 } });
