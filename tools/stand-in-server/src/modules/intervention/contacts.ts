import { many, one } from '../../suite/relations.ts';
import type { Model, Records } from '../../suite/ServerModule.ts';
import { models } from './models.ts';

type ContactRow = [firstName: string, name: string, client: number, mobilePhone: string];

/** Who looks after the bicycles at each client. */
const rows: ContactRow[] = [
  ['Claire', 'Perrin', 1, '+33 6 39 98 01 12'],
  ['Yann', 'Le Goff', 2, '+33 6 39 98 02 45'],
  ['Emma', 'Clarke', 3, '+44 7700 900123'],
  ['Jonas', 'Keller', 4, '+49 171 0000412'],
  ['Sophie', 'Renaud', 5, '+33 6 39 98 05 70'],
  ['Karim', 'Benali', 5, '+33 6 39 98 05 71'],
  ['Hugo', 'Castaing', 6, '+33 6 39 98 06 33'],
  ['Grace', 'Hughes', 7, '+44 7700 900456'],
];

const firstId = 7001;

const emailOf = ([firstName, name]: ContactRow) =>
  `${firstName}.${name}@example.com`.toLowerCase().replaceAll(' ', '');

/** The contacts of a client; the first is asked first. */
export const contactsOf = (partner: unknown): number[] =>
  rows.flatMap(([, , client], index) => (client === partner ? [firstId + index] : []));

const shops = [1, 2, 3, 4, 5, 6, 7];
const firstPicture = 7021;

export const contacts: Records = {
  [models.MetaFile]: shops.map((client, index) => ({
    id: firstPicture + index,
    fileName: `Client ${client}.png`,
    fileType: 'image/png',
    drawing: ['bicycle', 'wheel', 'workshop'][index % 3],
    tint: client,
  })),
  [models.EmailAddress]: rows.map((row, index) => ({
    id: firstId + index,
    name: emailOf(row),
    address: emailOf(row),
  })),
  [models.Partner]: rows.map(([firstName, name, client, mobilePhone], index) => {
    const id = firstId + index;
    const simpleFullName = `${firstName} ${name}`;
    return {
      id,
      partnerSeq: `P${id}`,
      name,
      firstName,
      simpleFullName,
      fullName: `P${id} - ${simpleFullName}`,
      isContact: true,
      mainPartner: client,
      mainAddress: client,
      mobilePhone,
      emailAddress: id,
      companySet: [1],
    };
  }),
};

export const contactModels: Record<string, Model> = {
  [models.EmailAddress]: { names: ['address'] },
  [models.Partner]: {
    relations: {
      contactPartnerSet: many(models.Partner),
      emailAddress: one(models.EmailAddress),
      mainPartner: one(models.Partner),
      picture: one(models.MetaFile),
    },
    extend: ({ id, contactPartnerSet, picture }) => {
      const known = (contactPartnerSet ?? []) as number[];
      const index = shops.indexOf(id as number);
      return {
        contactPartnerSet: [...known, ...contactsOf(id)],
        picture: picture ?? (index < 0 ? null : firstPicture + index),
      };
    },
  },
};
