import { getTypes, type StoreState } from '@yav/core';
import { getOwnUser } from './ownUser';

/** What employees impute their time on: `Project` or `ManufOrder`. */
export const getImputationMode = () => getTypes().Employee?.timesheetImputationSelect;

/** True for a user who imputes his time on something else; one without a mode may use all. */
export function checkUserImputationMode(storeState: StoreState, mode?: number): boolean {
  const ownMode = getOwnUser(storeState).employee?.timesheetImputationSelect;
  return ownMode != null && ownMode !== mode;
}
