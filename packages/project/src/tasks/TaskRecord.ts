import type { ServerRecord } from '@yav/core';

type Reference = ServerRecord | null;

export type TaskRecord = {
  id: number;
  version?: number;
  name?: string | null;
  fullName?: string;
  ticketNumber?: string | null;
  assignedTo?: Reference;
  status?: Reference;
  priority?: Reference;
  /** Percent. */
  progress?: number | null;
  project?: Reference;
  parentTask?: Reference;
  projectTaskCategory?: Reference;
  projectTaskSection?: Reference;
  targetVersion?: Reference;
  taskDate?: string | null;
  taskEndDate?: string | null;
  taskDeadline?: string | null;
  tagSet?: ServerRecord[];
  spentTime?: number | null;
  /** HTML. */
  description?: string | null;
  /** HTML. */
  internalDescription?: string | null;
};
