import type { ServerReply } from '@yav/core';

/** A no in the words of the server, where the app sees for itself that nothing was done. */
export const refuse = async (message: string): Promise<ServerReply> => ({
  data: { status: -1, data: { message } },
});
