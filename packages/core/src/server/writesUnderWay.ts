import { watchSession } from './openSession';

type Write = {
  isSameSession: () => boolean;
  /** Of one that waits: for further presses, or for its turn. */
  send?: () => Promise<unknown>;
};

const LONGEST_WAIT_MS = 10_000;

const writesUnderWay = new Set<Write>();

/** Notes a write until the returned function tells that its end is known. */
export function noteWrite(send?: Write['send']): () => void {
  const write = { isSameSession: watchSession(), send };
  writesUnderWay.add(write);
  return () => writesUnderWay.delete(write);
}

/**
 * Before a logout: lets go out what still waits, as long as a user has patience. Tells whether all of
 * it was answered.
 */
export async function sendWaitingWrites(): Promise<boolean> {
  const sent = [...writesUnderWay].flatMap(({ isSameSession, send }) =>
    send && isSameSession() ? [send()] : [],
  );
  if (sent.length === 0) return true;
  return Promise.race([
    Promise.allSettled(sent).then(() => true),
    new Promise<boolean>((resolve) => setTimeout(resolve, LONGEST_WAIT_MS, false)),
  ]);
}

/** Tells whether the session that ends takes a write of the user with it. */
export function takeCutOffWrites(): boolean {
  const isCutOff = [...writesUnderWay].some(({ isSameSession }) => isSameSession());
  writesUnderWay.clear();
  return isCutOff;
}
