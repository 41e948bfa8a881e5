import {
  isDone,
  type ScreenProps,
  useAnswer,
  useDispatch,
  useNavigation,
  useReturnEffect,
  useSelector,
} from '@yav/core';
import { useCallback } from 'react';
import { fetchActiveTimer } from './timerActions';

type TimerParams = ScreenProps<'TimerFormScreen'>['route']['params'];

/**
 * Which timer a form screen is for: null for a new one, undefined until that is known. Who has one
 * timer at a time is always shown that one, and offered a new one only if there is surely none.
 */
export function useTimerToShow(params: TimerParams) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const userId = useSelector(({ auth }) => auth.userId);
  const hasTimers = useSelector(
    ({ appConfig }) => appConfig.timesheet?.isMultipleTimerEnabled === true,
  );
  const { isCreation, idTimerToUpdate } = params ?? {};
  const isNamed = hasTimers && (isCreation === true || idTimerToUpdate !== undefined);

  const findActive = useCallback(async (): Promise<number | null> => {
    const completed = await dispatch(fetchActiveTimer({ userId }));
    if (!isDone(completed)) throw new Error('Nobody knows whether a timer runs');
    return completed.payload?.id ?? null;
  }, [dispatch, userId]);
  const active = useAnswer(isNamed ? null : findActive);
  // A failed check says nothing: what was shown stays.
  useReturnEffect(active.askQuietly);

  const { replaceAnswer } = active;
  const showCreated = useCallback(
    (timerId: number) => {
      if (isNamed) navigation.setParams({ isCreation: false, idTimerToUpdate: timerId });
      else replaceAnswer(timerId);
    },
    [isNamed, navigation, replaceAnswer],
  );

  const getNamed = () => (isCreation ? null : idTimerToUpdate);
  return {
    timerId: isNamed ? getNamed() : active.answer,
    hasFailed: active.hasFailed && active.answer === undefined,
    retry: active.askAgain,
    showCreated,
  };
}
