import { outsideAddresses } from '../platform/outsideAddresses';
import { encodeLinkValue } from './encodeLinkValue';

/** One stop: an address, or a position. */
export type MapPoint = {
  address?: string | null;
  latitude?: number | null;
  longitude?: number | null;
};

function writeStop({ address, latitude, longitude }: MapPoint): string | null {
  // A slash in an address would make two stops of it.
  if (address) return encodeLinkValue(address).replace(/[/?]/g, encodeURIComponent);
  return latitude != null && longitude != null ? `${latitude},${longitude}` : null;
}

export function createGoogleMapsDirectionsURL(points: MapPoint[]): string {
  const stops = points.map(writeStop).filter((stop) => stop != null);
  return `${outsideAddresses.mapService}maps/dir/${stops.join('/')}`;
}
