import type { Database, StoredRecord } from '../database/Database.ts';
import type { Translations } from '../database/recordReply.ts';
import type { ServerSettings } from '../ServerSettings.ts';
import type { Suite } from '../suite/loadSuite.ts';

export type ServiceCall = {
  database: Database;
  suite: Suite;
  settings: ServerSettings;
  /** The logged user; services that are open to everybody may find none. */
  user: StoredRecord;
  params: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string | undefined>;
  /** The JSON body, an empty record when there is none. */
  body: any;
  bytes: Buffer;
  /** Texts in the user's language, by the English ones. */
  texts: Translations | undefined;
};

/** A file instead of JSON. */
export class FileReply {
  type: string;
  content: Buffer;
  fileName: string | undefined;

  constructor(type: string, content: Buffer, fileName?: string) {
    this.type = type;
    this.content = content;
    this.fileName = fileName;
  }
}

export type Route = {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** Path with parameters written as ":name". */
  path: string;
  /** Images and downloads come from places that send the cookie alone. */
  cookieOnly?: boolean;
  handle: (call: ServiceCall) => unknown;
};

const segments = (path: string): string[] => path.split('/').filter((part) => part !== '');

export function findRoute(routes: Route[], method: string, path: string) {
  const actual = segments(path);
  for (const route of routes) {
    const expected = segments(route.path);
    const fits =
      route.method === method &&
      expected.length === actual.length &&
      expected.every((part, index) => part.startsWith(':') || part === actual[index]);
    if (fits) {
      const named = expected.flatMap((part, index) =>
        part.startsWith(':') ? [[part.slice(1), decodeURIComponent(actual[index])]] : [],
      );
      return { route, params: Object.fromEntries(named) as Record<string, string> };
    }
  }
  return undefined;
}
