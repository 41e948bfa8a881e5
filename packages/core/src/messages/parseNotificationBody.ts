import { isPlainObject, type LooseRecord } from '../values/records';
import type { NotificationBody } from './MailMessage';

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** Reads the body of a notification; one that isn't what it should be says nothing. */
export function parseNotificationBody(body?: string | null): NotificationBody {
  const content = readJson(body ?? '{}');
  if (!isPlainObject(content)) return {};
  const { tracks, tags } = content as LooseRecord;
  return {
    tracks: Array.isArray(tracks) ? tracks : undefined,
    tag: Array.isArray(tags) ? tags[0] : undefined,
  };
}
