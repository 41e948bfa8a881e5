import { request } from 'node:http';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type StandInServer, startStandInServer } from '@yav/stand-in-server';
import type { RawReply, RawRequest } from '../packages/core/src/platform/sendHttpRequest';
import { App } from './App';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

let server: StandInServer;
let cookie = '';

/** Sends as a phone does: it keeps the server's cookie and shows it to the app as well. */
function mockSend({ method, url, headers, body }: RawRequest) {
  return new Promise<RawReply>((resolve, reject) => {
    const call = request(url, { method, headers: { ...headers, cookie } });
    call.once('error', reject);
    call.once('response', async (reply) => {
      let text = '';
      for await (const chunk of reply) text += chunk;
      cookie = reply.headers['set-cookie']?.[0] ?? cookie;
      resolve({ status: reply.statusCode, statusText: '', headers: reply.headers, text } as any);
    });
    call.end(body);
  });
}

jest.mock('../packages/core/src/platform/sendHttpRequest', () => ({
  sendHttpRequest: (asked: RawRequest) => mockSend(asked),
}));

/** Waits until the app shows the text. */
async function find(text: string) {
  while (!screen.queryByText(text)) await new Promise((resolve) => setTimeout(resolve, 50));
  return screen.getByText(text);
}

beforeAll(async () => {
  // The replies come when they come, not within a step of the test.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  server = await startStandInServer({ port: 0, quiet: true });
  globalThis.fetch = jest.fn(async (url) => ({ ok: `${url}`.startsWith('http:') }) as Response);
});
afterAll(() => server.close());

test('a user of the phone logs in and finds the deliveries', async () => {
  await render(<App />);
  const fill = async (label: string, text: string) =>
    fireEvent.changeText(screen.getAllByLabelText(label)[0], text);
  await fill('Session name', 'Main');
  await fill('Url', server.url);
  await fill('Username', 'demo');
  await fill('Password', 'demo');
  await fireEvent.press(screen.getByRole('button', { name: 'Login' }));

  await find('Alice Martin');
  await fireEvent.press(await find('Deliveries'));
  await find('DEL00101');
  await screen.unmount();
});
