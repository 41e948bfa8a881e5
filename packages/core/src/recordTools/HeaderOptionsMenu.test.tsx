/*
 * Renders HeaderOptionsMenu with a store and a mocked server, and checks which tools it offers for
 * a record and when it asks the server for them. answer records each url in requests, and files
 * sets the number of attached files it reports. Time is faked: settle moves it on by 200 ms, so a
 * check right after an update sees the menu before its delayed work.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ConfigProvider, LoadingIndicator } from '@yav/ui';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { attachedFilesReducer } from '../attachments/attachedFilesSlice';
import { mailMessagesReducer } from '../messages/mailMessagesSlice';
import { openRemoteFile } from '../platform/openRemoteFile';
import { useAwaitedRecord } from '../screens/awaitedRecord';
import { httpApiProvider } from '../server/HttpApiProvider';
import { getModelApi } from '../server/modelApiProvider';
import { onlineReducer } from '../server/onlineSlice';
import { HeaderOptionsMenu } from './HeaderOptionsMenu';

/**
 * jest.mock is hoisted above these lines, and its factories may refer to outer variables like
 * these only if their names begin with mock.
 */
let mockIsFocused = true;
let mockIsConnected = true;
jest.mock('../platform/openRemoteFile', () => ({ openRemoteFile: jest.fn(async () => {}) }));
// Read at each call, so a test can take the focus away and give it back between renders.
jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('../screens/useNavigation', () => ({ useNavigation: () => ({}) }));
jest.mock('../server/getNetInfo', () => ({
  getNetInfo: async () => ({ isConnected: mockIsConnected }),
}));
jest.mock('../translations/useTranslator', () => {
  // One object for all renders, so code that depends on the translator's identity is not run
  // again.
  const translator = { t: (key: string) => key };
  return { useTranslator: () => translator };
});

const MOVE = { model: 'com.app.Move', modelId: 1 };
let files = 2;
const requests: string[] = [];

async function answer({ url, data }: { url: string; data?: any }) {
  requests.push(url);
  // Answers the print action with a view that points to a PDF.
  if (url === 'ws/action') {
    return { data: { data: [{ view: { views: [{ name: 'print?name=a.pdf' }] } }] } };
  }
  // A DMSFile query that names fields gets the count; other queries get a total of 0.
  return { data: { data: [], total: data?.fields && url.includes('DMSFile') ? files : 0 } };
}

const createMenu = (store: any, props: ComponentProps<typeof HeaderOptionsMenu>) => (
  <Provider store={store}>
    <ConfigProvider>
      <HeaderOptionsMenu {...props} />
      <LoadingIndicator />
    </ConfigProvider>
  </Provider>
);

async function show(props: ComponentProps<typeof HeaderOptionsMenu>) {
  const store = configureStore({
    reducer: {
      auth: () => ({ baseUrl: 'https://server/' }),
      attachedFiles: attachedFilesReducer,
      mailMessages: mailMessagesReducer,
      online: onlineReducer,
    },
  });
  const { rerender } = await render(createMenu(store, props));
  await settle();
  // Changes are laid over the first props and do not add up from one call to the next. A call
  // without them still renders again, which reads the mocked focus anew.
  return (changes?: typeof props) => rerender(createMenu(store, { ...props, ...changes }));
}

const settle = () => act(async () => jest.advanceTimersByTime(200));

/**
 * Leaves out the button that opens the menu, as it is no tool itself.
 */
const icons = () =>
  screen
    .getAllByRole('button')
    .map((button) => button.props.accessibilityLabel)
    .filter((label) => label !== 'More actions');

beforeEach(() => {
  jest.useFakeTimers();
  mockIsFocused = true;
  mockIsConnected = true;
  files = 2;
  // Emptied in place, because answer pushes into this very array.
  requests.length = 0;
  jest.spyOn(httpApiProvider, 'post').mockImplementation(answer);
  jest.spyOn(getModelApi(), 'get').mockResolvedValue({ data: { data: [{ id: 1 }] } });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the tools of the record share the menu with the actions of the screen', async () => {
  const action = { key: 'own', title: 'Own', order: 10, showInHeader: true };
  await show({ ...MOVE, actions: [action] });
  // Two icons fit the header here; mail messages and printing turn up behind More actions.
  expect(icons()).toEqual(['Base_AttachedFiles', 'Own']);

  await fireEvent.press(screen.getByLabelText('More actions'));
  expect(screen.getByText('Base_MailMessages')).toBeTruthy();
  expect(screen.getByText('Base_Print')).toBeTruthy();
  expect(screen.queryByText('Base_Barcode')).toBeNull();
});

test('without a record there are only the actions of the screen, and nothing is asked', async () => {
  await show({ model: MOVE.model, modelId: null, actions: [{ key: 'own', title: 'Own' }] });
  await fireEvent.press(screen.getByLabelText('More actions'));
  expect(screen.getAllByRole('menuitem')).toHaveLength(1);
  expect(requests).toEqual([]);
});

test('the files are counted again when the user comes back', async () => {
  const update = await show(MOVE);
  // The menu stays mounted: the focus alone goes and comes back, and the count has to move from 2
  // to 5.
  mockIsFocused = false;
  await update();
  files = 5;
  mockIsFocused = true;
  await update();
  await act(async () => {});
  expect(screen.getByText('5')).toBeTruthy();
});

test('a record that gives way to the next one at once offers and asks nothing', async () => {
  const update = await show({ model: MOVE.model, modelId: null });
  // No time passes between the two updates, so nothing is asked for record 1, and the one DMSFile
  // request belongs to record 2.
  await update(MOVE);
  expect(screen.queryByRole('button')).toBeNull();
  await update({ ...MOVE, modelId: 2 });
  await settle();
  expect(requests.filter((url) => url.includes('DMSFile'))).toHaveLength(1);
  expect(screen.getByLabelText('Base_AttachedFiles')).toBeTruthy();
});

test('nothing is offered for the record before, while a screen waits for its own', async () => {
  // Plays a screen that still waits for its record; the unmount further down ends the wait.
  const { unmount } = await renderHook(() => useAwaitedRecord(true));
  await show({ ...MOVE, actions: [{ key: 'own', title: 'Own', order: 10, showInHeader: true }] });
  expect(screen.queryByRole('button')).toBeNull();
  expect(requests).toEqual([]);

  await unmount();
  await settle();
  expect(icons()).toEqual(['Base_AttachedFiles', 'Own']);
});

test('printing is offered only as long as there is a connection', async () => {
  // Without files, and with the mail messages disabled, Print is the one icon left in the header.
  files = 0;
  await show({ ...MOVE, disableMailMessages: true });
  expect(icons()).toEqual(['Base_Print']);

  mockIsConnected = false;
  // Long enough for the connection to be looked at again through getNetInfo.
  await act(async () => jest.advanceTimersByTime(2_000));
  expect(screen.queryByLabelText('Base_Print')).toBeNull();

  mockIsConnected = true;
  await act(async () => jest.advanceTimersByTime(2_000));
  expect(icons()).toEqual(['Base_Print']);
});

test('a double tap on "Print" prints once, and shows that the server is at work', async () => {
  files = 0;
  await show({ ...MOVE, disableMailMessages: true });
  let reply = () => {};
  // Holds back one answer until reply is called, so the print stays under way; later requests go
  // to answer as before.
  jest.spyOn(httpApiProvider, 'post').mockImplementationOnce(async (request) => {
    await new Promise<void>((resolve) => {
      reply = resolve;
    });
    return answer(request);
  });
  const print = () => fireEvent.press(screen.getByLabelText('Base_Print'));
  await print();
  expect(screen.getByTestId('block-interaction-sheet')).toBeTruthy();

  await act(async () => reply());
  expect(screen.queryByTestId('block-interaction-sheet')).toBeNull();
  // This press comes too soon after the first print and must be ignored. After the 200 ms of
  // settle and 500 more, a press prints again.
  await print();
  await settle();
  expect(openRemoteFile).toHaveBeenCalledTimes(1);

  await act(async () => jest.advanceTimersByTime(500));
  await print();
  await settle();
  expect(openRemoteFile).toHaveBeenCalledTimes(2);
});
