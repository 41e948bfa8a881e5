import { StandInControl, startStandInServer } from '../../index.ts';

/** A server of its own for a test, with a logged user to call it as. */
export async function connectToServer(username: string) {
  const { url, close } = await startStandInServer({ port: 0, quiet: true });
  const login = await fetch(`${url}/callback`, {
    method: 'POST',
    body: JSON.stringify({ username, password: username }),
  });
  const headers = {
    'x-csrf-token': login.headers.get('x-csrf-token') ?? '',
    cookie: login.headers.getSetCookie()[0].split(';')[0],
  };
  async function send(method: string, path: string, body?: unknown) {
    const reply = await fetch(`${url}/${path}`, { method, headers, body: JSON.stringify(body) });
    return (await reply.json()) as any;
  }
  const search = async (model: string, criteria: unknown[] = []) =>
    (await send('POST', `ws/rest/${model}/search`, { data: { criteria }, limit: null })).data;
  return { control: new StandInControl(url), close, send, search };
}
