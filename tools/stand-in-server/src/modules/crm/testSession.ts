/*
 * Starts one server for a test file and, before each test, resets it and logs the given user in.
 * The returned helpers read the server and the headers that the hooks set, so they can be taken
 * apart at load time but have to be called inside a test.
 */
import { after, before, beforeEach } from 'node:test';
import { StandInControl, type StandInServer, startStandInServer } from '../../index.ts';

/** A server for one test file, as new for each test, with a logged user to call it as. */
export function testSession(username: string) {
  let server: StandInServer;
  let headers: Record<string, string>;

  before(async () => {
    // Port 0 lets the system choose a free port, so several servers can run at once.
    server = await startStandInServer({ port: 0, quiet: true });
  });
  beforeEach(async () => {
    // The login follows the reset, so token and cookie come from the state in which the test
    // starts.
    await session.control().reset();
    const reply = await fetch(`${server.url}/callback`, {
      method: 'POST',
      body: JSON.stringify({ username, password: username }),
    });
    // The cookie goes back as its bare name and value, cut before attributes such as Path.
    headers = {
      'x-csrf-token': reply.headers.get('x-csrf-token') ?? '',
      cookie: reply.headers.getSetCookie()[0].split(';')[0],
    };
  });
  after(() => server.close());

  const session = {
    control: () => new StandInControl(server.url),

    // The options are spread last: headers passed in them replace the login headers as a whole.
    fetch: (path: string, options: RequestInit = {}) =>
      fetch(`${server.url}/${path}`, { headers, ...options }),

    async send(method: string, path: string, body?: unknown) {
      const sent = body === undefined ? {} : { body: JSON.stringify(body) };
      return (await (await session.fetch(path, { method, ...sent })).json()) as any;
    },

    /** The records that meet every condition, given as field, operator and value. */
    async search(
      model: string,
      conditions: Array<[fieldName: string, operator: string, value?: unknown]>,
      fields?: string[],
    ): Promise<any[]> {
      const criteria = conditions.map(([fieldName, operator, value]) => ({
        fieldName,
        operator,
        value,
      }));
      const data = { criteria: [{ operator: 'and', criteria }] };
      const path = `ws/rest/${model}/search`;
      return (await session.send('POST', path, { data, fields, limit: null })).data;
    },
  };
  return session;
}
