import type { LooseRecord } from '@yav/core';
import type { Activity, DatedActivity } from './Activity';

/** The days of the reply, each with its groups, of which only the first member counts. */
type Days = Record<string, Record<string, Activity[]>[]>;

/** The changes that the server's dashboard tells of, day by day. */
export function readActivities(reply: LooseRecord | null | undefined): DatedActivity[] {
  if (!Array.isArray(reply?.data)) throw new Error('The activities cannot be read');
  const days: Days = reply.data[0]?.values?.$activityList?.[0] ?? {};
  return Object.entries(days).flatMap(([day, groups]) =>
    groups.flatMap((group) =>
      (Object.values(group)[0] ?? []).map((activity) => ({ ...activity, day })),
    ),
  );
}
