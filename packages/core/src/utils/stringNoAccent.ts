/**
 * Replaces accented letters through a map built once, when the module loads; letters outside the
 * table stay as they are.
 */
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

/**
 * Made from the map's own keys, so each letter it finds has a replacement.
 */
const ACCENTED_LETTER = new RegExp(`[${[...plainLetterOf.keys()].join('')}]`, 'g');

export const stringNoAccent = (text?: string | null): string =>
  (text ?? '').replace(ACCENTED_LETTER, (letter) => plainLetterOf.get(letter)!);
