import { writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';

type ScoreChange = { leadId: number; leadVersion?: number; newScore: number };

export const updateLeadScoring = ({ leadId, leadVersion, newScore }: ScoreChange) =>
  writeRecord({
    model: MODEL.Lead,
    data: { id: leadId, version: leadVersion, leadScoringSelect: newScore },
    description: 'update lead scoring',
  });
