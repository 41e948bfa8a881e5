import { AppState } from 'react-native';
import { sendHttpRequest } from './sendHttpRequest';

/** As a phone's: no status text, and a failure without words ends as a load with status 0. */
class PhoneRequest {
  static answer = { status: 200, text: '{}' };
  onload?: () => void;
  status = 0;
  responseText = '';
  open() {}
  setRequestHeader() {}
  getAllResponseHeaders = () => 'x-csrf-token: abc\r\nset-cookie: A=1; Path=/, B=2\r\n';
  send() {
    this.status = PhoneRequest.answer.status;
    this.responseText = PhoneRequest.answer.text;
    this.onload?.();
  }
}

const request = { method: 'GET', url: 'http://erp.example/', headers: {} };
const { XMLHttpRequest } = globalThis;

beforeEach(() => {
  globalThis.XMLHttpRequest = PhoneRequest as never;
  PhoneRequest.answer = { status: 200, text: '{}' };
  AppState.currentState = 'active';
});

afterEach(() => {
  jest.useRealTimers();
  globalThis.XMLHttpRequest = XMLHttpRequest;
});

test('a reply is read as a phone gives it', async () => {
  expect(await sendHttpRequest(request)).toEqual({
    status: 200,
    statusText: '',
    headers: { 'x-csrf-token': 'abc', 'set-cookie': 'A=1; Path=/, B=2' },
    text: '{}',
  });
});

test('a load without a status is no reply', async () => {
  PhoneRequest.answer = { status: 0, text: '' };
  await expect(sendHttpRequest(request)).rejects.toThrow('Network Error');
});

test.each([
  ['a write', 'active', false],
  ['a read of an app in the background', 'background', true],
] as const)('%s waits for no timer, which may stand still', async (_, state, canWait) => {
  jest.useFakeTimers();
  AppState.currentState = state;
  expect((await sendHttpRequest({ ...request, canWait })).status).toBe(200);
});
