import { render, screen } from '@testing-library/react-native';
import { Alert, ConfigProvider } from '@yav/ui';
import { act } from 'react';
import { Text } from 'react-native';
import { handlerApiCall } from '../server/handlerApiCall';
import { uncheckedText } from '../translations/TextTable';
import { showDeviceToast } from './showDeviceToast';
import { dropWaitingToasts, showToastMessage } from './showToastMessage';
import { Toast } from './Toast';

const app = (isOpen: boolean) => (
  <ConfigProvider popupOverlay={<Toast isInPopup />}>
    <Toast />
    <Alert visible={isOpen}>
      <Text>Form</Text>
    </Alert>
  </ConfigProvider>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  dropWaitingToasts();
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
});

function isInPopup(text: string) {
  let place = screen.getByText(text).parent;
  while (place && place.type !== 'Modal') place = place.parent;
  return place !== null;
}

test('a toast is shown above an open pop-up, and stays when that closes', async () => {
  await render(app(true));
  await act(async () => showDeviceToast('error', 'Refused', 'Stock is closed'));
  expect(isInPopup('Refused')).toBe(true);

  await screen.rerender(app(false));
  expect(isInPopup('Refused')).toBe(false);
});

const fail = (action: string, isWrite: boolean) =>
  handlerApiCall({
    fetchFunction: () => Promise.reject({ response: { status: 500, statusText: '' } }),
    action: uncheckedText(action),
    errorOptions: { errorTracing: false },
    isWrite,
  });

test('what became of a write is not hidden by the failed read after it', async () => {
  await render(app(false));
  await act(() => fail('read before', false));
  await act(() => fail('save', true));
  await act(() => fail('read after', false));
  expect(screen.getByText(/save/)).toBeTruthy();

  await act(async () => jest.advanceTimersByTime(5000));
  await act(() => fail('read later', false));
  expect(screen.getByText(/read later/)).toBeTruthy();
});

const addProduct = (productId: number, reply: () => Promise<any>) =>
  handlerApiCall({
    fetchFunction: reply,
    data: { productId, version: Math.random() },
    action: uncheckedText('add'),
    errorOptions: { errorTracing: false },
    responseOptions: { showToast: true },
  });
const accept = (messageStatus: string) => async () => ({ data: { messageStatus } });
const refuse = () => Promise.reject({ response: { status: 500, statusText: 'Sold out' } });

test('a refusal has its time to be read, unless the same button succeeds', async () => {
  await render(app(false));
  await act(() => addProduct(1, accept('first')));
  await act(() => addProduct(2, refuse));
  await act(() => addProduct(3, accept('third')));
  await act(() => addProduct(4, accept('fourth')));
  await act(async () => jest.advanceTimersByTime(3900));
  expect(screen.getByText(/Sold out/)).toBeTruthy();
  await act(async () => jest.advanceTimersByTime(200));
  expect(screen.queryByText(/Sold out|third/)).toBeNull();
  expect(screen.getByText('fourth.')).toBeTruthy();

  await act(() => addProduct(2, refuse));
  await act(() => addProduct(2, accept('second')));
  expect(screen.getByText('second.')).toBeTruthy();
});

test('what tells of work under way stays until its end', async () => {
  await render(app(false));
  let end = () => {};
  const until = new Promise<void>((resolve) => (end = resolve));
  const told = { type: 'neutral', position: 'bottom', text1: 'Opening', text2: 'a.pdf' } as const;
  await act(async () => showToastMessage({ ...told, until }));
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('a.pdf')).toBeTruthy();
  await act(async () => end());
  expect(screen.queryByText('a.pdf')).toBeNull();
});
