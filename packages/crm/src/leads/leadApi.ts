import { writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { type EditedEmail, saveWithEmail } from '../shared/saveWithEmail';
import type { LeadRecord } from './LeadRecord';

/** As its form holds it, with the e-mail address as a plain text beside. */
export type EditedLead = Omit<Partial<LeadRecord>, 'user'> & {
  email?: string | null;
  user?: { id: number | null } | null;
};

type LeadWrite = { lead: EditedLead } & EditedEmail;

const createLeadWrite =
  (verb: 'create' | 'update') =>
  ({
    // Events come and go while the form is open.
    lead: { email: typedEmail, eventList: _eventList, ...lead },
    email = typedEmail,
    ...savedEmail
  }: LeadWrite) =>
    saveWithEmail({ email, ...savedEmail }, `${verb} lead email`, (link) =>
      writeRecord({
        model: MODEL.Lead,
        data: { ...lead, ...link },
        description: `${verb} lead`,
      }),
    );

export const createLead = createLeadWrite('create');
export const updateLead = createLeadWrite('update');

type ScoreChange = { leadId: number; leadVersion?: number; newScore: number };

export const updateLeadScoring = ({ leadId, leadVersion, newScore }: ScoreChange) =>
  writeRecord({
    model: MODEL.Lead,
    data: { id: leadId, version: leadVersion, leadScoringSelect: newScore },
    description: 'update lead scoring',
  });
