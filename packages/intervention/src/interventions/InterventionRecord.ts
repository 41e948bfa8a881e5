import type { ServerRecord } from '@yav/core';

type Phones = { mobilePhone?: string | null; fixedPhone?: string | null };

export type InterventionRecord = {
  id: number;
  version?: number;
  sequence?: string;
  /** A value of the selection `Intervention` statusSelect. */
  statusSelect?: number;
  /** The customer. */
  deliveredPartner?: (ServerRecord & { picture?: { id: number } | null }) | null;
  planifStartDateTime?: string | null;
  startDateTime?: string | null;
  /** The seconds spent before the running period. */
  totalDuration?: number | null;
  /** Local date and time, without a zone. */
  lastStartDateTime?: string | null;
  interventionType?: ServerRecord | null;
  address?: ServerRecord | null;
  assignedTo?: ServerRecord | null;
  contact?: (Phones & { emailAddress?: { address?: string | null } | null }) | null;
  /** With the guaranteed times of intervention (GIT) and of recovery (GRT). */
  customerRequest?: {
    maxGitDateTime?: string | null;
    maxGrtDateTime?: string | null;
    realGit?: number | null;
    realGrt?: number | null;
    onCallManagement?: boolean;
  } | null;
  description?: string | null;
  contract?: {
    guaranteedInterventionTime?: number | null;
    guaranteedRecoveryTime?: number | null;
  } | null;
  equipmentSet?: { id: number }[] | null;
  updatedOn?: string;
};
