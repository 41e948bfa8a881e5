/*
 * Opens a session for a matching name and password, and tells an app which user its session
 * belongs to. Login hands out two things, a cookie and a token, both as response headers; the
 * session store later finds the user from the request.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { ControlParts } from '../control.ts';
import { HttpFailure } from '../http/HttpFailure.ts';
import { models } from '../modules/base/models.ts';
import { passwords } from '../modules/base/users.ts';

export function logIn(
  { database, sessions }: ControlParts,
  { username, password }: { username?: string; password?: string },
  response: ServerResponse,
): unknown {
  const user = database.all(models.User).find(({ code }) => code === username);
  const isRight = user !== undefined && passwords[user.code] === password;
  // An unknown name and a wrong password get the same answer, so it doesn't tell which of them
  // failed.
  if (!isRight) throw new HttpFailure(401, 'Wrong username or password.');
  const { cookie, token } = sessions.open(user.id);
  response.setHeader('Set-Cookie', cookie);
  response.setHeader('x-csrf-token', token);
  return { user: user.code };
}

/** Who is logged in. It answers everybody, but names a user only to a session that still lives. */
export function sessionInformation(
  { database, sessions, settings }: ControlParts,
  request: IncomingMessage,
): unknown {
  if (!settings.hasSessionInformation) throw new HttpFailure(404, 'There is no such service.');
  const application = {
    name: 'Velocité Atelier',
    mode: settings.applicationMode,
    version: '8.3.0',
  };
  // The session is looked up twice, first by the cookie alone, then in full. If only the first
  // finds a user, the token is at fault and 401 follows; if neither does, the answer holds just
  // the application.
  const hasCookie = sessions.userId(request, settings, true) !== undefined;
  const user = database.find(models.User, sessions.userId(request, settings));
  if (hasCookie && !user) throw new HttpFailure(401, 'The token is wrong.');
  return user
    ? { application, user: { id: user.id, login: user.code, name: user.name } }
    : { application };
}
