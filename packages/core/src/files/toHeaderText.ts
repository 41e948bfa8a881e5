const IN_ASCII: Record<string, string> = {
  œ: 'oe',
  Œ: 'Oe',
  æ: 'ae',
  Æ: 'Ae',
  ß: 'ss',
  '°': 'o',
  '’': "'",
};

const ACCENTS = /[\u0300-\u036f]/g;

/**
 * Android refuses to send a header that holds anything but printable ASCII characters. They are
 * replaced, not encoded, and "%" with them: some servers decode a header, others don't.
 */
export const toHeaderText = (text: string): string =>
  text
    .normalize('NFD')
    .replace(ACCENTS, '')
    .replace(/[œŒæÆß°’]/g, (sign) => IN_ASCII[sign])
    .replace(/[^\x20-\x7e]+|%/g, '_');
