const NAMED_CHARACTERS: Record<string, string> = {
  amp: '&',
  apos: "'",
  colon: ':',
  gt: '>',
  lt: '<',
  nbsp: '\u00a0',
  newline: '\n',
  quot: '"',
  tab: '\t',
};

/** Reads the character references of HTML that matter to links and styles. */
export function decodeCharacters(text: string): string {
  return text.replace(/&(?:#x([\da-f]+)|#(\d+)|(\w+));?/gi, (whole, hex, decimal, name) => {
    if (name != null) {
      return NAMED_CHARACTERS[name.toLowerCase()] ?? whole;
    }
    const code = hex == null ? Number(decimal) : Number.parseInt(hex, 16);
    return code <= 0x10ffff ? String.fromCodePoint(code) : '';
  });
}
