/** All records, or those of one user. */
export type AssignedSearch = {
  userId?: number | null;
  /** Without it the user doesn't count. */
  assigned?: boolean;
};
