/*
 * Shows the stopwatch of an operation for the current user and turns its buttons into status
 * changes. Status and time come from `OperationOrder.getTimerState`; a press sends one of the
 * three targets through `updateOperationOrder`, after which the slice fetches the operation and
 * the clock is worked out anew from its periods.
 */
import {
  ServerStopwatch,
  StopwatchType,
  usePermitted,
  useSelector,
  useTranslator,
  useTypes,
} from '@yav/core';
import { Label } from '@yav/ui';
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { MODEL } from '../models/MODEL';
import { OperationOrder } from './OperationOrder';
import type { OperationOrderRecord } from './OperationOrderRecord';
import { updateOperationOrder } from './operationOrderSlice';

const { Ready, InProgress } = StopwatchType.status;
/**
 * With any other code, or none, the message is shown as an error.
 */
const SUCCESS = 200;

/** The user's own clock on an operation, with what the server has said to the last press. */
export function OperationOrderStopwatch({ operation }: { operation: OperationOrderRecord }) {
  const { t } = useTranslator();
  const { readonly } = usePermitted({ modelName: MODEL.OperationOrder });
  const userId = useSelector(({ auth }) => auth.userId);
  const { updateMessage, loadingOrder } = useSelector((state) => state.operationOrder);
  const statuses = useTypes().OperationOrder?.statusSelect;
  const getState = useCallback(
    () => OperationOrder.getTimerState(operation, userId),
    [operation, userId],
  );
  // A canceled or merged operation has an empty state, for which Ready and a time of 0 stand in.
  const { status = Ready } = useMemo(getState, [getState]);
  // A function and not a value, since the time of an open period grows between renders.
  const getTime = useCallback(() => getState().time ?? 0, [getState]);

  // Stop is open only while this user's own clock runs, so after a pause one has to press play
  // again before finishing. The version given to the update may be old by then, as the update
  // reads the newest one itself.
  return (
    <>
      {updateMessage?.message && (
        <View style={styles.message}>
          <Label
            message={updateMessage.message}
            type={updateMessage.code === SUCCESS ? 'info' : 'error'}
            showClose
          />
        </View>
      )}
      <ServerStopwatch<number>
        isBig
        timerFormat={t('Stopwatch_TimerFormat')}
        status={status}
        getTime={getTime}
        isReading={loadingOrder}
        targets={{
          play: statuses?.InProgress,
          pause: statuses?.StandBy,
          stop: statuses?.Finished,
        }}
        write={(target) =>
          updateOperationOrder({
            operationOrderId: operation.id,
            version: operation.version,
            status: target,
          })
        }
        disable={readonly}
        disableStop={status !== InProgress}
      />
    </>
  );
}

const styles = StyleSheet.create({ message: { width: '90%', alignSelf: 'center' } });
