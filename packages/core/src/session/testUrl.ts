import { fetchInTime } from '../server/fetchInTime';
import { formatURL } from '../values/texts';

const SCHEME = /^https?:\/\//i;

async function answers(address: string) {
  try {
    return (await fetchInTime(address)).ok;
  } catch {
    return false;
  }
}

/**
 * Finds the working form of a typed server address. The login screens know a failure of it by the
 * 999 at the end of its message.
 */
export async function testUrl(url: unknown): Promise<string> {
  if (typeof url !== 'string' || url === '') throw new Error(`Invalid URL: "${url}" 999`);

  // A keyboard adds a blank after the word that it completes.
  const address = url.trim();
  // Who asks for HTTPS must not have the password sent in clear because HTTPS is blocked.
  const schemes = /^https:/i.test(address) ? ['https://'] : ['https://', 'http://'];
  const rest = formatURL(address.replace(SCHEME, ''));
  for (const scheme of rest ? schemes : []) {
    if (await answers(scheme + rest)) return scheme + rest;
  }
  throw new Error(`Could not fetch URL: "${url}" 999`);
}
