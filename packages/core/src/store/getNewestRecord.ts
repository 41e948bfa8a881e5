import type { ServerRecord } from '../values/records';

/**
 * A record that a screen was handed when it opened, in its newest known state: a write with an old
 * version is refused.
 */
export const getNewestRecord = <T extends ServerRecord>(
  given: T,
  held: Partial<T> | null | undefined,
): T => (held?.id === given.id ? (held as T) : given);
