import { httpClient } from './httpClient';
import { UNAUTHORIZED } from './RestResponse';

const LOGIN_FORM = '<form id="login-form"';
const NOT_FOUND = 404;

const statusOf = (failure: any): number | undefined => failure?.response?.status;

const isLoginPage = (data: unknown) => typeof data === 'string' && data.includes(LOGIN_FORM);

async function isRootPageOpen(): Promise<boolean> {
  try {
    return !isLoginPage((await httpClient.get('/')).data);
  } catch (failure) {
    return statusOf(failure) !== UNAUTHORIZED;
  }
}

/** Tells whether the server still knows the session; without an answer it counts as alive. */
export async function getTokenInfo(): Promise<{ isTokenValid: boolean }> {
  try {
    const { data } = await httpClient.get('/ws/public/app/info');
    // A proxy's or a maintenance page says nothing of the session, and must not end it.
    const isPage = typeof data === 'string' && data.trim() !== '';
    return { isTokenValid: isPage ? !isLoginPage(data) : data?.user != null };
  } catch (failure) {
    // Older servers lack the service and show their login form instead.
    if (statusOf(failure) === NOT_FOUND) return { isTokenValid: await isRootPageOpen() };
    return { isTokenValid: statusOf(failure) !== UNAUTHORIZED };
  }
}
