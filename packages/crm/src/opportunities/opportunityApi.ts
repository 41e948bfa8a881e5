import { writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { OpportunityRecord } from './OpportunityRecord';

/** With what only the server asks for. */
type NewOpportunity = Omit<Partial<OpportunityRecord>, 'user'> & {
  [Link in 'user' | 'company' | 'team']?: object | null;
};

type ScoreChange = { opportunityId: number; opportunityVersion?: number; newScore: number };
type StatusChange = { opportunityId: number; version?: number; opportunityStatusId: number | null };

export const createOpportunity = ({ opportunity }: { opportunity: NewOpportunity }) =>
  writeRecord({
    model: MODEL.Opportunity,
    data: opportunity,
    description: 'create opportunity',
  });

export const updateOpportunity = ({ opportunity }: { opportunity: OpportunityRecord }) =>
  writeRecord({
    model: MODEL.Opportunity,
    data: opportunity,
    description: 'update opportunity',
  });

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
