import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { type ControlParts, controlRoutes } from './control.ts';
import type { StoredRecord } from './database/Database.ts';
import type { Translations } from './database/recordReply.ts';
import { Faults } from './http/Faults.ts';
import { HttpFailure } from './http/HttpFailure.ts';
import { RequestLog } from './http/RequestLog.ts';
import { sendFailure, sendFile, sendJson, spoil } from './http/replies.ts';
import { decoded, parseBody, readBody } from './http/requests.ts';
import { FileReply, findRoute, type Route, type ServiceCall } from './http/routes.ts';
import { Sessions } from './http/Sessions.ts';
import { serveWebApp } from './http/webApp.ts';
import { models } from './modules/base/models.ts';
import { modules as allModules } from './modules/modules.ts';
import { defaultSettings } from './ServerSettings.ts';
import { logo } from './services/files.ts';
import { logIn, sessionInformation } from './services/login.ts';
import { allRoutes } from './services/routes.ts';
import { startPage } from './services/startPage.ts';
import { translate } from './services/translate.ts';
import { loadSuite } from './suite/loadSuite.ts';
import type { ServerModule } from './suite/ServerModule.ts';

export type StandInOptions = {
  /** 0 takes any free port. */
  port: number;
  /** Only this computer is ever served. */
  host?: '127.0.0.1';
  /** Folder of the app's web build, served from the same address. */
  webRoot?: string;
  quiet?: boolean;
  /** The parts of the suite; all that there are unless told otherwise. */
  modules?: ServerModule[];
  /** Customer deliveries to generate on top of the sample data, for measuring. */
  bulkDeliveries?: number;
};

export type StandInServer = { port: number; url: string; close: () => Promise<void> };

const loopbackOrigin = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Starts the development server. It answers this computer only. */
export async function startStandInServer(options: StandInOptions): Promise<StandInServer> {
  const { webRoot, quiet = false } = options;
  const suite = loadSuite(options.modules ?? allModules, options.bulkDeliveries);
  const routes = allRoutes(suite.services);
  const parts: ControlParts = {
    database: suite.createDatabase(),
    sessions: new Sessions(),
    faults: new Faults(),
    log: new RequestLog(),
    settings: { ...defaultSettings },
    reset: () => {
      parts.database = suite.createDatabase();
      parts.settings = { ...defaultSettings };
      parts.faults.clear();
      parts.log.clear();
      parts.sessions.expireAll();
    },
  };
  const control = controlRoutes(parts);

  function textsOf(user: StoredRecord): Translations | undefined {
    const [localization] = parts.database.related(
      { model: models.User, record: user },
      'localization',
    );
    return suite.texts[localization?.record.code.slice(0, 2)];
  }

  function createCall(
    request: IncomingMessage,
    url: URL,
    found: { route: Route; params: Record<string, string> },
    { body, bytes }: { body: any; bytes: Buffer },
  ): ServiceCall {
    const { database, settings } = parts;
    const userId = parts.sessions.userId(request, settings, found.route.cookieOnly);
    const user = database.find(models.User, userId);
    if (!user) throw new HttpFailure(401, 'There is no session.');
    return {
      database,
      suite,
      settings,
      user,
      params: found.params,
      query: url.searchParams,
      headers: request.headers as Record<string, string | undefined>,
      body,
      bytes,
      texts: textsOf(user),
    };
  }

  async function answerService(request: IncomingMessage, response: ServerResponse, url: URL) {
    const bytes = await readBody(request);
    const body = parseBody(request, bytes);
    const method = request.method as string;
    const path = url.pathname;
    const entry = parts.log.add({ method, path, query: url.search, body, status: null });
    response.once('finish', () => {
      entry.status = response.statusCode;
      if (!quiet) console.log(`${method} ${path} ${response.statusCode}`);
    });
    const fault = parts.faults.strike(method, path);
    if (fault?.delay) await wait(fault.delay);
    if (fault && !fault.afterWork && spoil(response, fault)) return;

    let texts: Translations | undefined;
    let result: unknown;
    try {
      result = await work();
    } catch (error) {
      sendFailure(response, error, texts);
      return;
    }
    if (fault?.afterWork && spoil(response, fault)) return;
    if (result instanceof FileReply) sendFile(response, result);
    else sendJson(response, 200, result);

    async function work(): Promise<unknown> {
      if (path === '/callback' && method === 'POST') return logIn(parts, body, response);
      if (path === '/ws/public/app/info') return sessionInformation(parts, request);
      const found = findRoute(routes, method, path);
      if (!found) throw new HttpFailure(404, `There is no service ${method} ${path}.`);
      const call = createCall(request, url, found, { body, bytes });
      texts = call.texts;
      const reply = await found.route.handle(call);
      // Records are sent as they are stored, with their translations beside them; so are texts.
      const isPlain = reply instanceof FileReply || /^\/ws\/(rest|yav\/translation)\//.test(path);
      return isPlain ? reply : translate(reply, texts);
    }
  }

  async function answerControl(request: IncomingMessage, response: ServerResponse, url: URL) {
    const bytes = await readBody(request);
    const found = findRoute(control, request.method as string, url.pathname);
    if (!found)
      throw new HttpFailure(404, `There is no control ${request.method} ${url.pathname}.`);
    const call = { params: found.params, body: parseBody(request, bytes) } as ServiceCall;
    sendJson(response, 200, found.route.handle(call) ?? {});
  }

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { origin } = request.headers;
    if (origin !== undefined) {
      if (!loopbackOrigin.test(origin)) {
        throw new HttpFailure(403, 'Only pages of this computer are served.');
      }
      response.setHeader('Access-Control-Allow-Origin', origin);
      response.setHeader('Access-Control-Allow-Credentials', 'true');
      response.setHeader('Access-Control-Expose-Headers', 'x-csrf-token');
      response.setHeader('Vary', 'Origin');
    }
    if (request.method === 'OPTIONS') {
      response.writeHead(204, {
        'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE',
        'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '',
        'Access-Control-Max-Age': '600',
      });
      response.end();
      return;
    }
    // Apps join the address and a path with one slash or two.
    const target = (request.url ?? '/').replace(/^[^?]*/, (path) => path.replace(/\/{2,}/g, '/'));
    const url = new URL(target, 'http://localhost');
    if (url.pathname.startsWith('/__control/')) await answerControl(request, response, url);
    else if (url.pathname === '/img/logo.png') sendFile(response, logo());
    else if (url.pathname.startsWith('/ws/') || url.pathname.startsWith('/callback')) {
      await answerService(request, response, url);
    } else if (request.method !== 'GET' && request.method !== 'HEAD') {
      throw new HttpFailure(404, `There is no service ${request.method} ${url.pathname}.`);
    } else if (webRoot && request.headers['sec-fetch-dest'] !== 'iframe') {
      await serveWebApp(webRoot, decoded(url.pathname), request, response);
    } else {
      // A web view in the app would otherwise show the app inside itself.
      response.setHeader('Vary', 'Sec-Fetch-Dest');
      const userId = parts.sessions.userId(request, parts.settings, true);
      const user = parts.database.find(models.User, userId);
      sendFile(response, startPage(parts.database, user, user && textsOf(user)));
    }
  }

  const server = createServer((request, response) => {
    answer(request, response).catch((error) => {
      if (response.headersSent) response.destroy();
      else sendFailure(response, error);
    });
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(options.port, options.host ?? '127.0.0.1', resolve);
  });
  const { port } = server.address() as AddressInfo;
  return {
    port,
    url: `http://127.0.0.1:${port}`,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
