import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { httpApiProvider } from '../server/HttpApiProvider';
import * as RequestBuilder from '../server/RequestBuilder';
import { permissionReducer } from './permissionSlice';
import { usePermissionsFetcher } from './usePermissionsFetcher';

const RIGHTS = 'ws/yav/user/permissions';

test('rights that the network has lost are asked for again, until the user leaves', async () => {
  jest.useFakeTimers();
  jest.spyOn(RequestBuilder, 'createStandardSearch').mockRejectedValue(new Error('Network Error'));
  const get = jest.spyOn(httpApiProvider, 'get').mockRejectedValue(new Error('Network Error'));
  const countRequests = () => get.mock.calls.filter(([{ url }]) => url === RIGHTS).length;
  const wait = () => act(async () => jest.advanceTimersByTimeAsync(5_000));
  const store = configureStore({
    reducer: { auth: () => ({ userId: 1 }), permission: permissionReducer },
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );

  const { result } = await renderHook(usePermissionsFetcher, { wrapper });
  result.current();
  await wait();
  expect(countRequests()).toBe(2);

  const permissionResponseList = [{ object: 'Move', canRead: true }];
  get.mockResolvedValue({ status: 200, data: { permissionResponseList } } as any);
  await wait();
  await wait();
  expect(countRequests()).toBe(3);
  expect(store.getState().permission.modelsPermissions.Move.canRead).toBe(true);

  get.mockRejectedValue(new Error('Network Error'));
  const stop = result.current();
  await act(async () => jest.advanceTimersByTimeAsync(0));
  stop();
  await wait();
  expect(countRequests()).toBe(4);
  jest.useRealTimers();
});
