import { isPlainObject } from '../values/records';
import type { SessionInputValues } from './sessionModes';

/** A scanned code holds either an address or, as JSON, an address and a user name. */
export function readScannedSession(text: string): SessionInputValues {
  if (!text.includes('username')) return { url: text };

  try {
    const scanned = JSON.parse(text);
    if (!isPlainObject(scanned)) return {};
    const { url, username } = scanned as Record<string, unknown>;
    return {
      ...(typeof url === 'string' && { url }),
      ...(typeof username === 'string' && { username }),
    };
  } catch {
    return {};
  }
}
