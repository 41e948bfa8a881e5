/*
 * Builds a web search link and a professional network link for a person or a company. Both take
 * the name from `getNameParts`, encode each part and only then join the parts, so the "+" or "/"
 * between them stays a separator.
 */
import { outsideAddresses } from '../platform/outsideAddresses';

export type SocialData = {
  name?: string | null;
  lastName?: string | null;
  fullName?: string | null;
  company?: string | null;
};

function getNameParts({ name, lastName, fullName }: SocialData): [string, string] | null {
  // Separate names go before `fullName`, but only when both are there.
  if (name != null && lastName != null) return [name, lastName];
  if (fullName == null) return null;
  const words = fullName.split(' ');
  // Only a name of exactly two words can be split with certainty. "Anna Maria Berg" stays whole
  // with an empty second part, so its network path ends in "/".
  return words.length === 2 ? [words[0], words[1]] : [fullName, ''];
}

export function getSearchUrl(data: SocialData): string {
  const names = getNameParts(data)?.map(encodeURIComponent).join('+') ?? '';
  const company = data.company == null ? '' : `+${encodeURIComponent(data.company)}+`;
  return `${outsideAddresses.webSearch}search?q=${names}${company}&gws_rd=cr`;
}

export function getNetworkUrl(data: SocialData): string {
  const names = getNameParts(data)?.map(encodeURIComponent).join('/');
  const { professionalNetwork } = outsideAddresses;
  // The company is looked up only when there is no name; without either, the link leads to the
  // network's base address.
  if (names != null) return `${professionalNetwork}pub/dir/${names}`;
  if (data.company) return `${professionalNetwork}company/${encodeURIComponent(data.company)}`;
  return professionalNetwork;
}
