import { configureStore } from '@reduxjs/toolkit';
import { httpApiProvider } from '../server/HttpApiProvider';
import { RouterProvider } from '../server/RouterProvider';
import { appConfigReducer, fetchRequiredConfig } from './appConfigSlice';

const get = jest.spyOn(httpApiProvider, 'get');
const createStore = () => configureStore({ reducer: appConfigReducer });
beforeAll(() => RouterProvider.init({}));

const reply = (record: object) => ({ status: 200, data: { data: [record] } });

test('each configuration has its member; one that could not be read is absent', async () => {
  const store = createStore();
  get.mockImplementation(async ({ url }) => reply({ url }));
  await store.dispatch(fetchRequiredConfig(['AppBase', 'AppMobileSettings']));

  get.mockRejectedValueOnce(new Error('offline'));
  get.mockRejectedValue({ response: { status: 404 } });
  await store.dispatch(fetchRequiredConfig(['AppStock', 'AppBase', 'Unknown']));
  expect(store.getState()).toMatchObject({
    loadingConfig: false,
    mobileSettings: { url: '/ws/yav/mobilesettings' },
    stock: undefined,
    base: undefined,
    unknown: undefined,
  });
});

test('a late answer to the last user never replaces that of the next one', async () => {
  const store = createStore();
  const answers: ((reply: object) => void)[] = [];
  get.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const fetches = [1, 2].map(() => store.dispatch(fetchRequiredConfig(['AppBase'])));
  await Promise.resolve();

  answers[1](reply({ id: 2 }));
  await fetches[1];
  answers[0](reply({ id: 1 }));
  await fetches[0];
  expect(store.getState()).toMatchObject({ loadingConfig: false, base: { id: 2 } });
});
