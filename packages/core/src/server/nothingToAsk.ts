import type { ServerReply } from './RestResponse';

/**
 * What a fetch function answers when its caller has named no record or no owner: a success without
 * records, for which nothing is sent.
 */
export const nothingToAsk = async (): Promise<ServerReply<any>> => ({
  data: { data: [], total: 0 },
});
