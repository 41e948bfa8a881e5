import { watchSession } from './openSession';
import { SERVICE_FAILURE, type ServerReply } from './RestResponse';

const LONGEST_READ_MS = 10_000;

/**
 * A request that got lost on its way fails only after a minute, and the user's next press waits for it:
 * a late read is sent once more, and the first answer counts.
 */
export function readInTime(send: () => Promise<ServerReply>): Promise<ServerReply> {
  const isSameSession = watchSession();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const secondAnswer = new Promise<ServerReply>((resolve) => {
    timer = setTimeout(async () => {
      if (!isSameSession()) return;
      const reply = await send().catch(() => undefined);
      // Where the second one is refused, the first may still be answered.
      if (reply && reply.data?.status !== SERVICE_FAILURE) resolve(reply);
    }, LONGEST_READ_MS);
  });
  return Promise.race([send(), secondAnswer]).finally(() => clearTimeout(timer));
}
