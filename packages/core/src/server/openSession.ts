/** Told apart by identity: the same user may open one after the other. */
let open: object | null = null;

export function noteOpenSession(session: object | null) {
  open = session;
}

/** Gives a check, for later, that the session open now hasn't ended or given way to another one. */
export function watchSession(): () => boolean {
  const session = open;
  return () => open === session;
}

/** What was asked for concerns nobody any more. */
export class SessionEnded extends Error {
  override name = 'SessionEnded';
}

/**
 * Gives what the work results in, or rejects if its session has ended by then: whoever waits for it
 * goes no further, and sends nothing with the session of the next user.
 */
export async function withinSession<Result>(work: Promise<Result>): Promise<Result> {
  const isSameSession = watchSession();
  const [ended] = await Promise.allSettled([work]);
  if (!isSameSession()) throw new SessionEnded('The session has ended');
  if (ended.status === 'rejected') throw ended.reason;
  return ended.value;
}

/**
 * For what a module keeps beside the store: gives the open session's own, which begins as `create`
 * makes it. Work that goes on holds what it was given, and never meets that of the next session.
 */
export function perSession<Held>(create: () => Held): () => Held {
  let held: { value: Held; isCurrent: () => boolean } | undefined;
  return () => {
    if (!held?.isCurrent()) held = { value: create(), isCurrent: watchSession() };
    return held.value;
  };
}
