import { httpClient } from './httpClient';
import type { ServerReply } from './RestResponse';
import { requireReply } from './requireReply';

type Request = { url: string; data?: unknown };

/** The server's services: what comes back is their reply, or the call rejects. */
export class HttpApiProvider {
  /** `isRead`: may wait until the screen that asks is drawn. A write must go out at once. */
  async post({
    url,
    data,
    isRead = false,
  }: Request & { isRead?: boolean }): Promise<ServerReply<any>> {
    return requireReply(await httpClient.post(url, data, { canWait: isRead }), { isRead });
  }

  async put({ url, data }: Request): Promise<ServerReply<any>> {
    return requireReply(await httpClient.put(url, data));
  }

  async get({ url }: { url: string }): Promise<ServerReply<any>> {
    return requireReply(await httpClient.get(url));
  }

  async delete({ url }: { url: string }): Promise<ServerReply<any>> {
    return requireReply(await httpClient.delete(url));
  }
}

export const httpApiProvider = new HttpApiProvider();
