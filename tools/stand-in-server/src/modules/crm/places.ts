/*
 * Seeds countries and cities and splits an address text into references to them. Ids are list
 * positions plus one, so reordering a list changes the ids, and the two country lists pair up by
 * position.
 */
import type { Records, Row } from '../../suite/ServerModule.ts';
import { models } from './models.ts';

const countries = ['France', 'United Kingdom', 'Germany', 'Netherlands'];
const countrySymbols = ['FR', 'GB', 'DE', 'NL'];

const cities: Record<string, string[]> = {
  France: [
    'Nantes',
    'Rennes',
    'La Rochelle',
    'Bordeaux',
    'La Baule',
    'Saint-Étienne',
    'Saint-Priest',
    'Vallet',
    'Angers',
    'Pornic',
    'Clisson',
  ],
  'United Kingdom': ['Bristol', 'Manchester', 'Brighton', 'Bath'],
  Germany: ['Freiburg'],
  Netherlands: ['Rotterdam'],
};

const cityRecords = Object.entries(cities)
  .flatMap(([country, names]) => names.map((name) => ({ name, country })))
  .map(({ name, country }, index) => ({
    id: index + 1,
    name,
    country: countries.indexOf(country) + 1,
  }));

export const places: Records = {
  [models.Country]: countries.map((name, index) => ({
    id: index + 1,
    name,
    symbol: countrySymbols[index],
  })),
  [models.City]: cityRecords,
};

/** Street, town and country of an address that is written as one text. */
export function addressParts({ name }: Row): Record<string, unknown> {
  // The first group is greedy, so the last comma splits: '3 rue Haute, Bât. B, 44000 Nantes' gives
  // the street '3 rue Haute, Bât. B' and the town '44000 Nantes'. Without a comma followed by a
  // space, both stay undefined.
  const [, street, town] = /^(.*), ([^,]*)$/.exec(String(name)) ?? [];
  // The first city whose name occurs in the town wins. What remains of '44000 Nantes' is the zip
  // '44000'; with no match the whole text stays in one field.
  const city = cityRecords.find((record) => town?.includes(record.name));
  if (!city) return { addressL4: name };
  return {
    addressL4: street,
    zip: town.replace(city.name, '').trim(),
    city: city.id,
    addressL7Country: city.country,
  };
}
