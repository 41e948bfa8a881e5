import type { ServerReply } from './RestResponse';

/** A page came in place of a reply: a proxy's, a login form. The service has done nothing. */
export class UnreadableReply extends Error {
  override name = 'UnreadableReply';
}

/** Some services answer nothing after a write; a read always brings its records. */
export function requireReply<Reply extends ServerReply | null | undefined | void>(
  reply: Reply,
  { isRead = false } = {},
): Reply {
  const body: unknown = reply?.data;
  const isEmpty = body === null || (typeof body === 'string' && !body.trim());
  const isReadable = isEmpty ? !isRead : body === undefined || typeof body === 'object';
  if (!isReadable) throw new UnreadableReply('What the server has sent is no reply');
  return reply;
}
