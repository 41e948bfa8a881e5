import { writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { type EditedEmail, saveWithEmail } from '../shared/saveWithEmail';
import type { PartnerRecord } from './PartnerRecord';

export type EditedPartner = PartnerRecord & EditedEmail;

/** Saves of a partner what its form edits, and its e-mail address before. */
export const createPartnerWrite =
  (kind: 'client' | 'contact' | 'prospect', fields: readonly (keyof PartnerRecord)[]) =>
  (partner: EditedPartner) =>
    saveWithEmail(partner, `update ${kind} email`, (link) =>
      writeRecord({
        model: MODEL.Partner,
        data: {
          id: partner.id,
          version: partner.version,
          ...Object.fromEntries(fields.map((field) => [field, partner[field]])),
          ...link,
        },
        description: `update ${kind}`,
      }),
    );
