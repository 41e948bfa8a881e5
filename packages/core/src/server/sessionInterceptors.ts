import { fieldsParserMiddleware } from './fieldsParserMiddleware';
import { type HttpRequest, httpClient } from './httpClient';
import { isAbsoluteUrl } from './isAbsoluteUrl';
import { noteOpenSession } from './openSession';
import { translationMiddleware } from './translationMiddleware';

type InterceptorIds = { requestInterceptorId: number; responseInterceptorId: number };

let installed: InterceptorIds | null = null;

function isOfServer(url: string, serverAddress: string) {
  return !isAbsoluteUrl(url) || url.startsWith(serverAddress);
}

/** Sends every later request to the session's server, and its token to that server alone. */
export function installSessionInterceptors(serverAddress: string, token: string): InterceptorIds {
  // A login without a logout before it would otherwise leave the old token and address in force.
  if (installed) removeSessionInterceptors(installed);

  const addSession = (request: HttpRequest): HttpRequest => {
    const addressed = { ...request, baseURL: serverAddress };
    if (!isOfServer(request.url, serverAddress)) return addressed;
    return {
      ...addressed,
      headers: { ...request.headers, 'x-csrf-token': token },
      withCredentials: true,
    };
  };

  installed = {
    requestInterceptorId: httpClient.interceptors.request.use(addSession),
    responseInterceptorId: httpClient.interceptors.response.use((reply) =>
      fieldsParserMiddleware(translationMiddleware(reply)),
    ),
  };
  noteOpenSession(installed);
  return installed;
}

export function removeSessionInterceptors(ids: {
  requestInterceptorId: number | null;
  responseInterceptorId: number | null;
}) {
  if (ids.requestInterceptorId != null) {
    httpClient.interceptors.request.eject(ids.requestInterceptorId);
  }
  if (ids.responseInterceptorId != null) {
    httpClient.interceptors.response.eject(ids.responseInterceptorId);
  }
  if (installed?.requestInterceptorId !== ids.requestInterceptorId) return;
  installed = null;
  noteOpenSession(null);
}
