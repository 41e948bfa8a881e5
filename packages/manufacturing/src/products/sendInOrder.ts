import type { ProdProductLine } from './ProdProductLine';

type Left = ProdProductLine | undefined;

/** For each line the change that runs. */
const running = new Map<number, Promise<Left>>();

/**
 * Changes a line once the change before it has ended, and hands over what that one has left of the
 * line: nothing, if none was running or it doesn't know.
 */
export function sendInOrder(lineId: number, change: (left: Left) => Promise<Left>): Promise<Left> {
  const before = running.get(lineId) ?? Promise.resolve(undefined);
  const sent = before.then(change).catch(() => undefined);
  running.set(lineId, sent);
  sent.then(() => {
    if (running.get(lineId) === sent) running.delete(lineId);
  });
  return sent;
}
