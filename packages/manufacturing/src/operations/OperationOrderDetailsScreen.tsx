/*
 * Shows one operation with its summary, the user's stopwatch, its dates, and its durations and
 * places. The route gives only an id; `useStoredRecord` supplies the record for it from the slice,
 * and `RecordScreen` passes this record to the functions that draw each part. After a status
 * change the slice fetches the operation again, so the new record reaches the parts by the same
 * path.
 */
import {
  RecordScreen,
  type ScreenProps,
  useHeaderAction,
  useNavigation,
  useStoredRecord,
} from '@yav/core';
import { OperationOrderDatesCard } from './OperationOrderDatesCard';
import { OperationOrderHeader } from './OperationOrderHeader';
import { OperationOrderLabelTextList } from './OperationOrderLabelTextList';
import type { OperationOrderRecord } from './OperationOrderRecord';
import { OperationOrderStopwatch } from './OperationOrderStopwatch';
import { operationOrderReducer } from './operationOrderSlice';

export function OperationOrderDetailsScreen({
  route: {
    params: { operationOrderId },
  },
}: ScreenProps<'OperationOrderDetailsScreen'>) {
  const { navigate } = useNavigation();
  const source = useStoredRecord<OperationOrderRecord>(
    operationOrderReducer.places.operationOrder,
    operationOrderId,
  );
  const { record } = source;
  useHeaderAction('manufacturing_operationOrder_details', {
    key: 'productionFile',
    title: 'Manufacturing_ProductionFile',
    iconName: 'folder2-open',
    // The action is set up before the record has arrived, and until then a press does nothing. A
    // record without a process line still opens the screen, with an undefined id.
    onPress: () =>
      record && navigate('ProductionFileScreen', { prodProcessLineId: record.prodProcessLine?.id }),
  });

  return (
    <RecordScreen
      source={source}
      header={(operation) => (
        <OperationOrderHeader
          manufOrderRef={operation.manufOrder?.manufOrderSeq}
          name={operation.operationName}
          status={operation.statusSelect}
          priority={operation.priority}
        />
      )}
      fixedItems={(operation) => <OperationOrderStopwatch operation={operation} />}
    >
      {(operation) => (
        <>
          <OperationOrderDatesCard operation={operation} />
          <OperationOrderLabelTextList operation={operation} />
        </>
      )}
    </RecordScreen>
  );
}
