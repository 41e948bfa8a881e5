import type { Dispatch, StoreAction, StoreState } from '@yav/core';
import { ExpenseLineType } from '../models/ExpenseLineType';
import { type Distance, getDistance } from './distanceSlice';
import type { ExpenseLineEntry } from './ExpenseLineEntry';

/** Who saves right after typing the cities must not be paid for the way of before. */
export const saveWithDistance =
  (line: ExpenseLineEntry, save: (line: ExpenseLineEntry) => StoreAction) =>
  async (dispatch: Dispatch, getState: () => StoreState) => {
    const { distance, appConfig } = getState();
    const isDue =
      line.manageMode === ExpenseLineType.modes.kilometric &&
      distance.needUpdateDistance &&
      appConfig.expense?.computeDistanceWithWebService === true;
    if (!isDue) return dispatch(save(line));
    const answer = (await dispatch(getDistance(line))).payload as Distance | null | undefined;
    return dispatch(save({ ...line, distance: answer?.distance ?? line.distance }));
  };
