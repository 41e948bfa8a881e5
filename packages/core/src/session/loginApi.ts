import { forgetSessionCookie, readSessionCookie } from '../platform/sessionCookie';
import { httpClient } from '../server/httpClient';
import { installSessionInterceptors } from '../server/sessionInterceptors';

/** Sends the credentials; from then on every request carries the session. */
export async function loginApi(baseURL: string, username: string, password: string) {
  // Left by an earlier run of the app: a server that still knows it would set no new one.
  forgetSessionCookie();
  const { headers } = await httpClient.post(
    `${baseURL}/callback`,
    // A keyboard adds a blank after the word that it completes.
    { username: username.trim(), password },
    { withCredentials: true },
  );

  const token: string | undefined = headers['x-csrf-token'];
  if (!token) throw new Error('X-CSRF-Token is not exposed in remote header');
  const jsessionId = readSessionCookie(headers);
  if (jsessionId === undefined) throw new Error('The server has set no session cookie');

  return { token, jsessionId, ...installSessionInterceptors(baseURL, token) };
}
