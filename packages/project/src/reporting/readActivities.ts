import { isPlainObject, type LooseRecord } from '@yav/core';
import type { Activity, DatedActivity } from './Activity';

/**
 * A group has one member that counts, whatever its name. One with points in it has been nested, as
 * the fields of related records are.
 */
function findList(group: unknown): Activity[] {
  if (Array.isArray(group)) return group;
  return isPlainObject(group) ? findList(Object.values(group)[0]) : [];
}

/** The changes that the server's dashboard tells of, day by day. */
export function readActivities(reply: LooseRecord | null | undefined): DatedActivity[] {
  if (!Array.isArray(reply?.data)) throw new Error('The activities cannot be read');
  const days: Record<string, unknown[]> = reply.data[0]?.values?.$activityList?.[0] ?? {};
  return Object.entries(days).flatMap(([day, groups]) =>
    groups.flatMap(findList).map((activity) => ({ ...activity, day })),
  );
}
