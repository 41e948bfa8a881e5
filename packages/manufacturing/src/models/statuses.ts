import { getTypes, type ValueName } from '@yav/core';

/** Of the orders and operations that are to be worked on, or are. */
export const OPEN_STATUSES = ['Planned', 'InProgress', 'StandBy'] as const;

/** Of those that lists show. */
export const LISTED_STATUSES = [...OPEN_STATUSES, 'Finished'] as const;

export const getStatusValues = (
  type: 'ManufOrder' | 'OperationOrder',
  names: readonly ValueName<'ManufOrder'>[],
): number[] => names.map((name) => getTypes()[type]?.statusSelect[name]);
