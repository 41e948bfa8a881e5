import { randomBytes } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { ServerSettings } from '../ServerSettings.ts';

const cookieName = 'JSESSIONID';

type Session = { userId: number; token: string };

function cookies(request: IncomingMessage): Map<string, string> {
  const pairs = (request.headers.cookie ?? '').split(';').map((pair) => pair.trim().split('='));
  return new Map(pairs.map(([name, ...value]) => [name, value.join('=')]));
}

/** Logged users by session cookie, each with the token that every request must repeat. */
export class Sessions {
  private sessions = new Map<string, Session>();

  open(userId: number): { cookie: string; token: string } {
    const id = randomBytes(16).toString('hex');
    const token = randomBytes(16).toString('hex');
    this.sessions.set(id, { userId, token });
    return { cookie: `${cookieName}=${id}; Path=/; HttpOnly; SameSite=Lax`, token };
  }

  expireAll(): void {
    this.sessions.clear();
  }

  /** The id of the request's user; none when the session or, where it counts, the token is wrong. */
  userId(request: IncomingMessage, settings: ServerSettings, cookieOnly = false) {
    const session = this.sessions.get(cookies(request).get(cookieName) ?? '');
    if (!session) return undefined;
    const needsToken = settings.checkToken && !cookieOnly;
    const hasToken = request.headers['x-csrf-token'] === session.token;
    return needsToken && !hasToken ? undefined : session.userId;
  }
}
