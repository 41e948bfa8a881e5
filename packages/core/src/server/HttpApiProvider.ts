import { httpClient } from './httpClient';
import type { ServerReply } from './RestResponse';

export class HttpApiProvider {
  post({ url, data }: { url: string; data?: unknown }): Promise<ServerReply> {
    return httpClient.post(url, data);
  }

  put({ url, data }: { url: string; data?: unknown }): Promise<ServerReply> {
    return httpClient.put(url, data);
  }

  get({ url }: { url: string }): Promise<ServerReply> {
    return httpClient.get(url);
  }

  delete({ url }: { url: string }): Promise<ServerReply> {
    return httpClient.delete(url);
  }
}

export const httpApiProvider = new HttpApiProvider();
