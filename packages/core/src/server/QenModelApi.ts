/*
 * Translates reads into requests under `ws/rest`: lists and single records by GET, `fetch` and
 * `search` by POST with the query as body. `init`, `reset` and `insert` have nothing to do here.
 */
import { getNetInfo } from './getNetInfo';
import { httpApiProvider } from './HttpApiProvider';
import { type ModelApi, REQUEST_LIMIT } from './ModelApi';

type Options<Name extends keyof ModelApi> = Parameters<ModelApi[Name]>[0];

/** Reads records through the server's generic record services. */
export class QenModelApi implements ModelApi {
  /**
   * Static, so it switches every instance on or off at once.
   */
  static isOnlineAvailable = true;

  init() {}

  reset() {}

  insert() {
    return Promise.resolve();
  }

  async isAvailable() {
    const { isConnected } = await getNetInfo();
    return QenModelApi.isOnlineAvailable && isConnected;
  }

  getAll({ modelName, page }: Options<'getAll'>) {
    // Page 0 starts at the first record; page 2 starts at offset 20 with a limit of 10.
    const offset = page * REQUEST_LIMIT;
    return httpApiProvider.get({
      url: `ws/rest/${modelName}?offset=${offset}&limit=${REQUEST_LIMIT}`,
    });
  }

  get({ modelName, id }: Options<'get'>) {
    return httpApiProvider.get({ url: `ws/rest/${modelName}/${id}` });
  }

  fetch({ modelName, id, query }: Options<'fetch'>) {
    // A read in spite of the POST. `isRead` lets it wait for the screen, and an empty body then
    // counts as a failure.
    return httpApiProvider.post({
      url: `ws/rest/${modelName}/${id}/fetch`,
      data: query,
      isRead: true,
    });
  }

  search({ modelName, query }: Options<'search'>) {
    return httpApiProvider.post({ url: `ws/rest/${modelName}/search`, data: query, isRead: true });
  }
}
