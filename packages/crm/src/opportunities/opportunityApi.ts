import { writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { OpportunityRecord } from './OpportunityRecord';

type ScoreChange = { opportunityId: number; opportunityVersion?: number; newScore: number };
type StatusChange = { opportunityId: number; version?: number; opportunityStatusId: number };

export const createOpportunity = ({ opportunity }: { opportunity: Partial<OpportunityRecord> }) =>
  writeRecord({ model: MODEL.Opportunity, data: opportunity, description: 'create opportunity' });

export const updateOpportunity = ({ opportunity }: { opportunity: OpportunityRecord }) =>
  writeRecord({ model: MODEL.Opportunity, data: opportunity, description: 'update opportunity' });

export const updateOpportunityScoring = ({
  opportunityId,
  opportunityVersion,
  newScore,
}: ScoreChange) =>
  writeRecord({
    model: MODEL.Opportunity,
    data: { id: opportunityId, version: opportunityVersion, opportunityRating: newScore },
    description: 'update opportunity scoring',
  });

export const updateOpportunityStatus = ({
  opportunityId,
  version,
  opportunityStatusId,
}: StatusChange) =>
  writeRecord({
    model: MODEL.Opportunity,
    data: { id: opportunityId, version, opportunityStatus: { id: opportunityStatusId } },
    description: 'update opportunity status',
  });
