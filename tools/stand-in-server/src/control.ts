/*
 * Turns control requests into calls on the server's own database, sessions, faults, log and
 * settings. The handlers look into the shared `parts` object when a request comes in, not when the
 * routes are built, so whatever is put into `parts` later is used from the next request on.
 */
import type { Database } from './database/Database.ts';
import type { Faults } from './http/Faults.ts';
import type { RequestLog } from './http/RequestLog.ts';
import type { Route } from './http/routes.ts';
import type { Sessions } from './http/Sessions.ts';
import type { ServerSettings } from './ServerSettings.ts';

export type ControlParts = {
  database: Database;
  sessions: Sessions;
  faults: Faults;
  log: RequestLog;
  settings: ServerSettings;
  reset: () => void;
};

/** The address through which tests steer the server and look into it; no session is needed. */
export function controlRoutes(parts: ControlParts): Route[] {
  // Takes short and full names: "User" becomes the schema's class that ends in ".User", while a
  // name without such a match is passed on as it came.
  const modelOf = ({ model }: Record<string, string>) => parts.database.modelNamed(model) ?? model;
  return [
    { method: 'POST', path: '/__control/reset', handle: () => parts.reset() },
    { method: 'POST', path: '/__control/faults', handle: ({ body }) => parts.faults.add(body) },
    { method: 'DELETE', path: '/__control/faults', handle: () => parts.faults.clear() },
    {
      method: 'POST',
      path: '/__control/sessions/expire',
      handle: () => parts.sessions.expireAll(),
    },
    {
      method: 'POST',
      path: '/__control/settings',
      handle: ({ body }) => {
        // Fields that the body leaves out keep their value. The object is replaced, not changed,
        // so whoever kept the earlier one still sees the earlier settings.
        parts.settings = { ...parts.settings, ...body };
        return parts.settings;
      },
    },
    { method: 'GET', path: '/__control/requests', handle: () => parts.log.list() },
    { method: 'DELETE', path: '/__control/requests', handle: () => parts.log.clear() },
    {
      method: 'GET',
      path: '/__control/records/:model',
      handle: ({ params }) => parts.database.all(modelOf(params)),
    },
    {
      method: 'GET',
      path: '/__control/records/:model/:id',
      // The id arrives as text and the database turns it into a number; an unknown one throws a
      // `ServiceFailure`.
      handle: ({ params }) => parts.database.get(modelOf(params), params.id),
    },
    {
      method: 'POST',
      path: '/__control/records/:model',
      handle: ({ params, body }) => parts.database.insert(modelOf(params), body),
    },
    {
      method: 'POST',
      path: '/__control/records/:model/:id',
      handle: ({ params, body }) => parts.database.update(modelOf(params), params.id, body),
    },
  ];
}
