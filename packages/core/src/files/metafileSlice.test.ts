import { configGlobalStore } from '../application/configGlobalStore';
import { httpApiProvider } from '../server/HttpApiProvider';
import { getFileDetails } from './metafileSlice';

const post = jest.spyOn(httpApiProvider, 'post');

test("another file's failed read leaves nothing of the file before", async () => {
  const store = configGlobalStore();
  const read = (id: number) => store.dispatch(getFileDetails({ listFiles: [{ id }] }));
  post.mockResolvedValueOnce({ data: { status: 0, data: [{ id: 1 }] } });
  await read(1);
  post.mockRejectedValue(new Error('offline'));
  await read(1);
  expect(store.getState().metafile.metafile).toEqual([{ id: 1 }]);
  await read(2);
  expect(store.getState().metafile.metafile).toEqual({});
  post.mockReset();
});

test('asks for the given files, and for none of all the others when there are none', async () => {
  const store = configGlobalStore();
  post.mockResolvedValue({ data: { status: 0, data: [{ id: 1 }, { id: 2 }] } });
  await store.dispatch(getFileDetails({ listFiles: [{ id: 1 }, { id: 2 }], isMetaFile: true }));
  expect(post.mock.calls[0][0]).toMatchObject({
    url: '/ws/rest/com.zolvec.meta.db.MetaFile/search',
    data: {
      limit: null,
      data: {
        criteria: [
          {
            criteria: [
              {
                operator: 'or',
                criteria: [
                  { fieldName: 'id', operator: '=', value: 1 },
                  { fieldName: 'id', operator: '=', value: 2 },
                ],
              },
            ],
          },
        ],
      },
    },
  });
  expect(store.getState().metafile.metafile).toHaveLength(2);

  await store.dispatch(getFileDetails({ listFiles: [], isMetaFile: true }));
  expect(post).toHaveBeenCalledTimes(1);
  expect(store.getState().metafile.metafile).toEqual([]);
});
