/*
 * Answers how far two cities lie apart by road, from a fixed table of coordinates. Both names are
 * looked up in a simplified spelling, and the road is estimated from the straight line between the
 * two points.
 */
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { Route } from '../../http/routes.ts';

type Place = [latitude: number, longitude: number];

const places: Record<string, Place> = {
  Angers: [47.47, -0.55],
  Bath: [51.38, -2.36],
  Bordeaux: [44.84, -0.58],
  Brighton: [50.82, -0.14],
  Bristol: [51.45, -2.59],
  Clisson: [47.09, -1.28],
  Freiburg: [47.99, 7.85],
  'La Baule': [47.29, -2.39],
  'La Rochelle': [46.16, -1.15],
  Lyon: [45.76, 4.84],
  Manchester: [53.48, -2.24],
  Nantes: [47.22, -1.55],
  Paris: [48.86, 2.35],
  Pornic: [47.11, -2.1],
  Rennes: [48.11, -1.68],
  Rotterdam: [51.92, 4.48],
  'Saint-Priest': [45.7, 4.95],
  'Saint-Étienne': [45.44, 4.39],
  Vallet: [47.16, -1.27],
};

/**
 * NFD splits an accented letter into the letter and its mark, and the mark is then dropped along
 * with spaces and hyphens: 'Saint-Étienne' and 'saint etienne' both become 'saintetienne'.
 */
const plain = (name: string): string =>
  name
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toLowerCase();

const byPlainName = new Map(Object.entries(places).map(([name, place]) => [plain(name), place]));

function place(name: unknown): Place {
  // A missing name turns into an empty text, which is no key of the map, so it fails like an
  // unknown city.
  const found = byPlainName.get(plain(String(name ?? '')));
  if (!found) throw new HttpFailure(500, 'The city was not found.');
  return found;
}

const radians = (degrees: number): number => (degrees * Math.PI) / 180;

/** Roads are about a quarter longer than the straight line. */
const detour = 1.25;

export function kilometres([fromLatitude, fromLongitude]: Place, [latitude, longitude]: Place) {
  // Meridians draw closer away from the equator, so the difference in longitude is scaled by the
  // cosine of the middle latitude.
  const width =
    radians(longitude - fromLongitude) * Math.cos(radians((latitude + fromLatitude) / 2));
  // From Nantes to Rennes the straight line is about 99.4 km, and the detour makes it 124.
  return Math.round(6371 * Math.hypot(width, radians(latitude - fromLatitude)) * detour);
}

export const distanceService: Route = {
  method: 'POST',
  path: '/ws/yav/kilometric/distance',
  handle: ({ body }) => ({
    codeStatus: 200,
    messageStatus: 'Request successful',
    object: { distance: kilometres(place(body.fromCity), place(body.toCity)) },
  }),
};
