/**
 * Cuts the text at its first "T" without shifting the zone: "2025-05-03T10:00" gives "2025-05-03".
 */
export const ISODateTimeToDate = (text?: string | null): string | null =>
  text == null ? null : text.split('T')[0];
