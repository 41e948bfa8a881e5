import { httpClient } from '../server/httpClient';

const LOGIN_FORM = '<form id="login-form"';
const UNAUTHORIZED = 401;
const NOT_FOUND = 404;

const statusOf = (failure: any): number | undefined => failure?.response?.status;

async function isRootPageOpen(): Promise<boolean> {
  try {
    const { data } = await httpClient.get('/');
    return !(typeof data === 'string' && data.includes(LOGIN_FORM));
  } catch (failure) {
    return statusOf(failure) !== UNAUTHORIZED;
  }
}

/** Tells whether the server still knows the session; without an answer it counts as alive. */
export async function getTokenInfo(): Promise<{ isTokenValid: boolean }> {
  try {
    const { data } = await httpClient.get('/ws/public/app/info');
    return { isTokenValid: data?.user != null };
  } catch (failure) {
    // Older servers lack the service and show their login form instead.
    if (statusOf(failure) === NOT_FOUND) return { isTokenValid: await isRootPageOpen() };
    return { isTokenValid: statusOf(failure) !== UNAUTHORIZED };
  }
}
