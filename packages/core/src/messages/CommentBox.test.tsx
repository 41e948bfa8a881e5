import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ConfigProvider } from '@yav/ui';
import { Provider } from 'react-redux';
import { httpApiProvider } from '../server/HttpApiProvider';
import { RouterProvider } from '../server/RouterProvider';
import { MailMessageView } from './MailMessageView';
import { mailMessagesReducer } from './mailMessagesSlice';

jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => true }));
jest.mock('../screens/useNavigation', () => ({ useNavigation: () => ({}) }));
jest.mock('../device/showToastMessage');
jest.mock('../server/traceError', () => ({ traceError: async () => {} }));

type Editor = { onEvent: (event: object) => void; send: jest.Mock };
const mockEditor: Editor = { onEvent: () => {}, send: jest.fn() };
jest.mock('../../../ui/src/platform/HtmlEditor', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual('react');
  return {
    HtmlEditor: ({ ref, onEvent }: any) => {
      useImperativeHandle(ref, () => ({ send: mockEditor.send }), []);
      mockEditor.onEvent = onEvent;
      useEffect(() => onEvent({ type: 'ready' }), []);
      return null;
    },
  };
});

const shownTexts = () =>
  mockEditor.send.mock.calls.flatMap(([{ type, html }]) => (type === 'content' ? [html] : []));
const tell = (event: object) => act(async () => mockEditor.onEvent(event));

test('a comment lasts until the server has it, whatever filter is tapped, and then goes', async () => {
  jest.spyOn(RouterProvider, 'get').mockResolvedValue('/ws/messages');
  jest.spyOn(httpApiProvider, 'get').mockResolvedValue({ data: { data: [] } });
  const post = jest.spyOn(httpApiProvider, 'post');
  const refusal = { response: { status: 500, data: {} } };
  post.mockRejectedValue(refusal);
  const store = configureStore({
    reducer: { mailMessages: mailMessagesReducer, auth: () => ({ userId: 1 }) },
  });
  await render(
    <Provider store={store}>
      <ConfigProvider>
        <MailMessageView model="Move" modelId={1} />
      </ConfigProvider>
    </Provider>,
  );
  await tell({ type: 'focus' });
  await tell({ type: 'change', html: '<p>Hello</p>' });

  await fireEvent.press(screen.getByText('Base_Notifications'));
  expect(screen.queryByLabelText('Send')).toBeNull();
  mockEditor.send.mockClear();
  await fireEvent.press(screen.getByText('Base_Notifications'));
  expect(shownTexts()).toEqual(['<p>Hello</p>']);

  await tell({ type: 'focus' });
  await fireEvent.press(screen.getByLabelText('Send'));
  expect(screen.getByLabelText('Send')).toBeEnabled();
  expect(shownTexts()).toEqual(['<p>Hello</p>']);

  post.mockResolvedValue({ status: 200, data: { status: 0, data: [] } });
  await fireEvent.press(screen.getByLabelText('Send'));
  expect(shownTexts()).toEqual(['<p>Hello</p>', '']);
  expect(screen.getByLabelText('Send')).toBeDisabled();

  // The editor has kept the focus.
  await tell({ type: 'change', html: '<p>Again</p>' });
  await fireEvent.press(screen.getByLabelText('Send'));
  expect(shownTexts().slice(2)).toEqual(['']);
});
