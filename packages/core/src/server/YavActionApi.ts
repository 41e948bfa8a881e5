import type { ActionApi, ActionRequest } from './ActionApi';
import { getNetInfo } from './getNetInfo';
import { httpClient } from './httpClient';

/** Sends changes straight to the server. */
export class YavActionApi implements ActionApi {
  static isOnlineAvailable = true;

  async isAvailable() {
    const { isConnected } = await getNetInfo();
    return YavActionApi.isOnlineAvailable && isConnected;
  }

  send({ method, url, body }: ActionRequest) {
    return method === 'post' || method === 'put'
      ? httpClient[method](url, body)
      : httpClient[method](url);
  }

  synchronize() {
    return Promise.resolve();
  }
}
