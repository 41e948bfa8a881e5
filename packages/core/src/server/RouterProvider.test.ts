import { httpApiProvider } from './HttpApiProvider';
import { RouterProvider } from './RouterProvider';

const OLDER = '/ws/rest/com.zolvec.exception.db.TraceBack';
const NEWER = '/ws/rest/com.zolvec.apps.base.db.TraceBack';
const get = jest.spyOn(httpApiProvider, 'get');
beforeEach(() => get.mockReset());

const classNotFound = { data: { cause: 'java.lang.ClassNotFoundException: TraceBack' } as any };

test.each([
  ['knows the older path', () => Promise.resolve({ data: { data: [] } }), OLDER],
  ['has lost the older class', () => Promise.resolve({ data: classNotFound }), NEWER],
  ['does not answer', () => Promise.reject(new Error('offline')), NEWER],
])('an older server is asked; it %s', async (_case, answer, path) => {
  RouterProvider.init({ retrocompatibility: true });
  get.mockImplementation(answer);
  expect(await RouterProvider.get('TraceBack')).toBe(path);
});

test('otherwise nothing is sent, and added routes stand beside the built-in ones', async () => {
  const routesDefinition = { YAV7: { TraceBack: '/own', Own: '/ws/own' } };
  RouterProvider.init({ retrocompatibility: true, routesDefinition });
  expect(await RouterProvider.get('Own')).toBe('/ws/own');

  RouterProvider.init({});
  expect(await RouterProvider.get('TraceBack')).toBe('/own');
  expect(await RouterProvider.get('AppMobileSettings')).toBe('/ws/yav/mobilesettings');
  expect(await RouterProvider.get('Unknown')).toBeUndefined();
  expect(get).not.toHaveBeenCalled();
});
