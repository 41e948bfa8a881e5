import { decodeCharacters } from './decodeCharacters';

const SAFE_SCHEMES = new Set(['http', 'https', 'mailto', 'tel', 'sms', 'geo', 'ftp', 'cid']);
const SAFE_PICTURE = /^data:image\/(png|jpe?g|gif|webp|bmp|x-icon)[;,]/i;

/** Whether a link of an HTML text leads to a place, and runs nothing. */
export function isSafeUrl(value: string, tag = 'a'): boolean {
  // Browsers skip white space and control characters inside a scheme.
  const url = decodeCharacters(value).replace(/[\s\p{C}]/gu, '');
  const beforePath = /^[^/?#]*/.exec(url)?.[0] ?? '';
  const colon = beforePath.indexOf(':');
  if (colon < 0) {
    // A character name that isn't known here could still stand for the colon.
    return !/&\w+;/.test(beforePath);
  }
  return (
    SAFE_SCHEMES.has(beforePath.slice(0, colon).toLowerCase()) ||
    (tag === 'img' && SAFE_PICTURE.test(url))
  );
}
