import type { FollowUpContext } from './createServerAction';

/**
 * The version that a record has now, for a write that follows another one: somebody may have changed
 * the record while the user filled a form. Where it can't be read, the known one has to do.
 */
export async function readVersion(
  dispatch: FollowUpContext['dispatch'],
  read: Parameters<FollowUpContext['dispatch']>[0],
  known?: number,
): Promise<number | undefined> {
  const { payload } = (await dispatch(read)) as { payload?: { version?: number } };
  return payload?.version ?? known;
}
