import { SERVICE_FAILURE, type ServerReply } from './RestResponse';
import { requireReply } from './requireReply';

type Sent = Promise<ServerReply | null | undefined> | null | undefined;

/**
 * For a fetch function that writes in several steps (the address, then the partner that has it).
 * Each gets the reply to the one before; after a step that the server hasn't done, no other is sent.
 */
export async function sendInTurn(
  first: () => Sent,
  ...others: ((previous: ServerReply) => Sent)[]
): Promise<ServerReply | null | undefined> {
  let reply = requireReply(await first());
  for (const send of others) {
    if (reply == null || reply.data?.status === SERVICE_FAILURE) break;
    reply = requireReply(await send(reply));
  }
  return reply;
}
