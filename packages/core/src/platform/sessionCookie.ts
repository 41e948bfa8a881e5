import { TurboModuleRegistry } from 'react-native';

type Networking = { clearCookies?: (callback: (wereCleared: boolean) => void) => void };

/** The session cookie of a login reply as name=value; nothing when the reply sets none. */
export function readSessionCookie(headers: {
  'set-cookie'?: string | string[];
}): string | undefined {
  const cookies = headers['set-cookie'];
  const first = Array.isArray(cookies) ? cookies[0] : cookies;
  return first?.split(';')[0];
}

/**
 * Forgets the session's cookie on the phone. A server that still knew it would set none at the
 * next login, and that login would fail.
 */
export function forgetSessionCookie(): void {
  const networking = TurboModuleRegistry.get('Networking') as unknown as Networking | null;
  networking?.clearCookies?.(() => {});
}
