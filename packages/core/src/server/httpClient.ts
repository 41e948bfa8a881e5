import { type RawReply, sendHttpRequest } from '../platform/sendHttpRequest';
import { Interceptors } from './Interceptors';
import { isAbsoluteUrl } from './isAbsoluteUrl';
import { withinSession } from './openSession';

export type HttpRequest = {
  method: 'get' | 'head' | 'delete' | 'post' | 'put';
  /** Relative to the base address, if it isn't absolute. */
  url: string;
  baseURL?: string;
  headers: Record<string, string>;
  /** Sent as JSON. */
  data?: unknown;
  withCredentials?: boolean;
  /** The screen that asks may be drawn first. */
  canWait?: boolean;
};

export type HttpReply = Omit<RawReply, 'text'> & {
  /** The record of a JSON body, else its text. */
  data: any;
};

/** The server has answered with an error status. */
class HttpError extends Error {
  override name = 'HttpError';
  /** Without the headers: failures get logged, and those hold the session's cookie and token. */
  readonly response: Omit<HttpReply, 'headers'>;

  constructor({ status, statusText, data }: HttpReply) {
    super(`Request failed with status code ${status}`);
    this.response = { status, statusText, data };
  }
}

function resolveUrl({ url, baseURL }: HttpRequest): string {
  if (!baseURL || isAbsoluteUrl(url)) return url;
  return `${baseURL.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`;
}

/** A service may answer a mere `true` or "OK": it stands where others put what they answer. */
const isBareValue = (body: unknown) => body !== null && typeof body !== 'object';

function readBody(text: string): unknown {
  try {
    const body = JSON.parse(text);
    return isBareValue(body) ? { object: body } : body;
  } catch {
    // A page, or nothing at all.
    return text;
  }
}

class HttpClient {
  readonly interceptors = {
    request: new Interceptors<HttpRequest>(),
    response: new Interceptors<HttpReply>(),
  };

  get = (url: string) => this.send({ method: 'get', url });
  head = (url: string) => this.send({ method: 'head', url });
  delete = (url: string) => this.send({ method: 'delete', url });
  put = (url: string, data?: unknown) => this.send({ method: 'put', url, data });
  post = (
    url: string,
    data?: unknown,
    options?: Pick<HttpRequest, 'withCredentials' | 'canWait'>,
  ) => this.send({ method: 'post', url, data, ...options });

  private async send(asked: Omit<HttpRequest, 'headers'>): Promise<HttpReply> {
    const headers: HttpRequest['headers'] = { Accept: 'application/json, text/plain, */*' };
    if (asked.data !== undefined) headers['Content-Type'] = 'application/json';
    const request = this.interceptors.request.run({ ...asked, headers });

    const { text, ...reply } = await withinSession(
      sendHttpRequest({
        method: request.method.toUpperCase(),
        url: resolveUrl(request),
        headers: request.headers,
        body: JSON.stringify(request.data),
        withCredentials: request.withCredentials,
        canWait: request.canWait,
      }),
    );
    const response = { ...reply, data: readBody(text) };
    if (reply.status < 200 || reply.status >= 300) throw new HttpError(response);

    return this.interceptors.response.run(response);
  }
}

/** The one client for every request to the company's server. */
export const httpClient = new HttpClient();
