import type { Database } from '../database/Database.ts';
import type { Route } from '../http/routes.ts';
import { appTexts } from '../modules/base/french.ts';

/** Texts that administrators sent, by language; they are forgotten with the records. */
const received = new WeakMap<Database, Map<string, Record<string, string>>>();

export const translationRoutes: Route[] = [
  {
    method: 'GET',
    path: '/ws/yav/translation/:code',
    handle: ({ database, params: { code } }) => {
      const sent = received.get(database)?.get(code.slice(0, 2));
      const texts = Object.entries({ ...sent, ...appTexts[code] });
      return { codeStatus: 200, translation: texts.map(([key, value]) => ({ key, value })) };
    },
  },
  {
    method: 'POST',
    path: '/ws/yav/translation/:code',
    handle: ({ database, params, body }) => {
      const languages = received.get(database) ?? new Map();
      received.set(database, languages.set(params.code, body));
      const messageStatus = `${Object.keys(body).length} translations received`;
      return { codeStatus: 200, messageStatus };
    },
  },
];
