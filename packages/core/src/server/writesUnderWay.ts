import { watchSession } from './openSession';

type Write = {
  isSameSession: () => boolean;
  finish: () => Promise<unknown>;
  /** Tells whether the end came as long as a user has patience: that is waited for once. */
  wait?: Promise<boolean>;
};

const LONGEST_WAIT_MS = 10_000;

const writesUnderWay = new Set<Write>();

/**
 * Notes a write until the returned function tells that its end is known. `send` is for one that waits,
 * for further presses or for its turn: it is not to wait any longer, and gives its end.
 */
export function noteWrite(send?: Write['finish']): () => void {
  let end = () => {};
  const ended = new Promise<void>((resolve) => {
    end = resolve;
  });
  const write: Write = { isSameSession: watchSession(), finish: send ?? (() => ended) };
  writesUnderWay.add(write);
  return () => {
    writesUnderWay.delete(write);
    end();
  };
}

export const isWriteUnderWay = () => writesUnderWay.size > 0;

const waitForEnd = (write: Write): Promise<boolean> => {
  write.wait ??= Promise.race([
    Promise.allSettled([write.finish()]).then(() => true),
    new Promise<boolean>((resolve) => setTimeout(resolve, LONGEST_WAIT_MS, false)),
  ]);
  return write.wait;
};

/** Before a logout: lets what was entered arrive. Tells whether all of it was answered. */
export async function finishWrites(): Promise<boolean> {
  const ends = [...writesUnderWay].flatMap((write) =>
    write.isSameSession() ? [waitForEnd(write)] : [],
  );
  return (await Promise.all(ends)).every(Boolean);
}

/** Tells whether the session that ends takes a write of the user with it. */
export function takeCutOffWrites(): boolean {
  const isCutOff = [...writesUnderWay].some(({ isSameSession }) => isSameSession());
  writesUnderWay.clear();
  return isCutOff;
}
