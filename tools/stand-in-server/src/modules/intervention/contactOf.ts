import { partners } from '../crm/partners.ts';
import { models } from './models.ts';

/** The person to ask first at a client. */
export const contactOf = (client: number): number | null =>
  partners[models.Partner].find((partner) => partner.mainPartner === client)?.id ?? null;
