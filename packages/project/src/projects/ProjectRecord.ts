import type { ServerRecord } from '@yav/core';

type Reference = ServerRecord | null;

export type ProjectRecord = {
  id: number;
  version?: number;
  name?: string;
  fullName?: string;
  code?: string | null;
  createdOn?: string;
  projectStatus?: Reference;
  clientPartner?: Reference;
  contactPartner?: Reference;
  company?: Reference;
  assignedTo?: Reference;
  parentProject?: Reference;
  isBusinessProject?: boolean;
  fromDate?: string | null;
  toDate?: string | null;
  siteSet?: ServerRecord[];
  /** HTML. */
  description?: string | null;
  team?: Reference;
  membersUserSet?: ServerRecord[];
  toInvoice?: boolean;
  isInvoicingExpenses?: boolean;
  isInvoicingPurchases?: boolean;
  currency?: Reference;
  priceList?: Reference;
  /** One of `StatusManagement`. */
  taskStatusManagementSelect?: number;
  /** What its tasks may have. */
  projectTaskStatusSet?: ServerRecord[];
  projectTaskPrioritySet?: ServerRecord[];
  projectTaskCategorySet?: ServerRecord[];
  /** What its tasks show. */
  isShowPriority?: boolean;
  isShowTaskCategory?: boolean;
  isShowProgress?: boolean;
  isShowSection?: boolean;
  isShowPhasesElements?: boolean;
  /** Time is logged on it. */
  manageTimeSpent?: boolean;
};
