import { checkNullString } from './checkNullString';

/** What people paste from their browser, as the base address that requests are joined to. */
export function formatURL(address?: string | null): string {
  if (checkNullString(address)) return '';

  const cleaned = address!
    .replaceAll('/#', '')
    .replaceAll('/login.jsp#', '')
    .replaceAll('/login.jsp', '')
    .replace(/\/{2,}/g, '/');
  return cleaned.endsWith('/') ? cleaned : `${cleaned}/`;
}
