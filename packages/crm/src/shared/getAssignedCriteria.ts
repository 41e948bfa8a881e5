import { getEqualityCriteria } from '@yav/core';

/** All records, or those of one user. */
export type AssignedSearch = {
  userId?: number | null;
  /** Without it the user doesn't count. */
  assigned?: boolean;
};

export const getAssignedCriteria = ({ userId, assigned }: AssignedSearch) =>
  getEqualityCriteria({ 'user.id': assigned ? userId : null });
