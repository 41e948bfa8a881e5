import type { Database } from '../database/Database.ts';
import type { Route, ServiceCall } from '../http/routes.ts';
import { appTexts } from '../modules/base/french.ts';
import { models } from '../modules/base/models.ts';

/** Texts that administrators sent, by language; they are forgotten with the records. */
const received = new WeakMap<Database, Map<string, Record<string, string>>>();

/** The app looks up the titles of custom fields and of the server's menus as it does its own texts. */
function customTitles({ database, texts = {} }: ServiceCall): Record<string, string> {
  const titles = [models.MetaJsonField, models.MobileDashboard, models.MobileWebView].flatMap(
    (model) =>
      database.all(model).flatMap(({ title, help, menuTitle }) => [title, help, menuTitle]),
  );
  return Object.fromEntries(
    titles.filter((title) => title in texts).map((title) => [title, texts[title]]),
  );
}

export const translationRoutes: Route[] = [
  {
    method: 'GET',
    path: '/ws/yav/translation/:code',
    handle: (call) => {
      const { database, params } = call;
      const { code } = params;
      const sent = received.get(database)?.get(code.slice(0, 2));
      const texts = Object.entries({ ...customTitles(call), ...sent, ...appTexts[code] });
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
