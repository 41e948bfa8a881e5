/*
 * Turns one table of rows into two lists of records, addresses and partners. Both take the row's
 * position plus one as id, which is how a partner's mainAddress finds its address without a
 * lookup.
 */
import type { Records } from '../../suite/ServerModule.ts';
import { models } from './models.ts';

type PartnerRow = [name: string, role: 'client' | 'prospect' | 'supplier', address: string];

/**
 * The order sets the ids, so new rows belong at the end: one put in between would renumber all
 * partners after it.
 */
const rows: PartnerRow[] = [
  ['Cycles Loire', 'client', '12 quai de la Fosse, 44000 Nantes'],
  ['Le Vélo Vert', 'client', '8 rue des Carmes, 35000 Rennes'],
  ['Bristol Bicycle Works', 'client', '41 Stokes Croft, Bristol BS1 3QP'],
  ['Radhaus Freiburg', 'client', 'Wiehrestraße 6, 79102 Freiburg'],
  ['Ville de La Rochelle', 'client', '1 place de la Mairie, 17000 La Rochelle'],
  ['Atelier du Guidon', 'client', '27 rue Saint-Michel, 33000 Bordeaux'],
  ['Pedal & Co', 'client', '5 Canal Street, Manchester M1 3HE'],
  ['Hôtel des Dunes', 'prospect', '3 avenue de la Plage, 44500 La Baule'],
  ['Jantes Delorme', 'supplier', '14 rue du Forez, 42000 Saint-Étienne'],
  ['Chaînes et Pignons', 'supplier', '2 zone des Alouettes, 69800 Saint-Priest'],
  ['Cuir Vignoble', 'supplier', '9 chemin du Moulin, 44330 Vallet'],
  ['North Sea Components', 'supplier', 'Havenkade 18, 3011 Rotterdam'],
];

/**
 * In the order of the ids: the name at index 0 is partner 1.
 */
export const partnerNames = rows.map(([name]) => name);

export const partners: Records = {
  [models.Address]: rows.map(([name, , address], index) => ({
    id: index + 1,
    name: address,
    fullName: `${name}, ${address}`,
  })),
  [models.Partner]: rows.map(([name, role], index) => {
    // The first row gives P0001 and the twelfth P0012. The full name below repeats this number:
    // "P0001 - Cycles Loire".
    const partnerSeq = `P${String(index + 1).padStart(4, '0')}`;
    return {
      id: index + 1,
      partnerSeq,
      name,
      firstName: null,
      simpleFullName: name,
      fullName: `${partnerSeq} - ${name}`,
      isContact: false,
      isCustomer: role === 'client',
      isProspect: role === 'prospect',
      isSupplier: role === 'supplier',
      mainAddress: index + 1,
      companySet: [1],
    };
  }),
};
