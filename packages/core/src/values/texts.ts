import { checkNullString } from '@yav/ui';

export { checkNullString };

const TYPES_WITH_CHECK_DIGIT = ['EAN_13', 'EAN_8', 'UPC_A'];

/** The server stores these codes without their check digit. */
export const formatScan = <Value extends string | null | undefined>(
  value: Value,
  type?: string | null,
  enabled = true,
): Value =>
  enabled && value && type && TYPES_WITH_CHECK_DIGIT.includes(type)
    ? (value.slice(0, -1) as Value)
    : value;

/** What people paste from their browser, as the base address that requests are joined to. */
export function formatURL(address?: string | null): string {
  if (checkNullString(address)) return '';

  const cleaned = address!
    // Behind the "#" stands the page that the browser shows.
    .replace(/[?#].*$/, '')
    .replaceAll('/login.jsp', '')
    .replace(/\/{2,}/g, '/');
  return cleaned.endsWith('/') ? cleaned : `${cleaned}/`;
}

/** "8.2.5" gives 8002005, so that versions compare as numbers. */
export function formatVersionString(value: unknown): number | null {
  if (typeof value !== 'string') return null;

  const pieces = value.split('.');
  const numbers = pieces.map((piece) => Number.parseInt(piece, 10));
  const firstWord = numbers.findIndex(Number.isNaN);
  const groups = (firstWord < 0 ? numbers : numbers.slice(0, firstWord)).map((group) =>
    String(group).padStart(3, '0'),
  );
  const missingGroups = Math.max(0, 3 - pieces.length);
  return Number(groups.join('') + '000'.repeat(missingGroups));
}

export const isHtml = (value: unknown): boolean | null =>
  value == null ? null : /<\/?[a-z][\s\S]*>/i.test(String(value));

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: ' ' };

/** For a text of the rich text editor that has no tag: some of its signs are codes, as "&amp;". */
export const readEntities = (text?: string | null): string =>
  (text ?? '')
    .replace(/&#(\d{1,6});/g, (_, code) => String.fromCodePoint(Number(code)))
    .replace(/&([a-z]+);/gi, (entity, name) => ENTITIES[name] ?? entity);

/** What a rich text says, in one line: for a card in a list. */
export const getPlainText = (html?: string | null): string =>
  readEntities(
    html
      ?.replace(/<\/?(b|i|u|s|strong|em|span|a|font)\b[^>]*>/gi, '')
      .replace(/<\/?[a-z][^>]*>/gi, ' '),
  )
    .replace(/\s+/g, ' ')
    .trim();

/** Every piece between separators: the name tells only the usual case, a decimal number. */
export const splitInTwo = (value: unknown, separator = '.'): string[] | null =>
  value == null ? null : String(value).split(separator);

const PLAIN_LETTERS: Record<string, string> = {
  a: 'áàâäãå',
  c: 'ç',
  e: 'éèêë',
  i: 'íïîì',
  n: 'ñ',
  o: 'óòôöõ',
  u: 'úùûü',
  y: 'ý',
};

const plainLetterOf = new Map(
  Object.entries(PLAIN_LETTERS).flatMap(([plain, accented]) =>
    [...accented].flatMap((letter): [string, string][] => [
      [letter, plain],
      [letter.toUpperCase(), plain.toUpperCase()],
    ]),
  ),
);

const ACCENTED_LETTER = new RegExp(`[${[...plainLetterOf.keys()].join('')}]`, 'g');

export const stringNoAccent = (text?: string | null): string =>
  (text ?? '').replace(ACCENTED_LETTER, (letter) => plainLetterOf.get(letter)!);

/** Replaces halves of characters, which no text encoding can write. */
export const toWellFormedText = (text: string): string =>
  text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD');
