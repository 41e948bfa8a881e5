import { showToastMessage } from '../device/showToastMessage';
import { openRemoteFile } from '../platform/openRemoteFile';
import { openFileInExternalApp, type ServerFile } from './openFileInExternalApp';

jest.mock('../platform/openRemoteFile', () => ({ openRemoteFile: jest.fn(async () => {}) }));
jest.mock('../device/showToastMessage');

const session = { baseUrl: 'https://server/', token: 'TOKEN', jsessionId: 'JSESSIONID=1' };

async function open(file: ServerFile | null) {
  await openFileInExternalApp(file, session, { t: (key: string) => key });
  await new Promise((resolve) => setTimeout(resolve));
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test.each<[ServerFile, string, string]>([
  [
    { id: 5, fileName: 'a.pdf', isMetaFile: true },
    'ws/rest/com.zolvec.meta.db.MetaFile/5/content/download',
    'a.pdf',
  ],
  [{ id: 5, fileName: '../../databases/a.pdf' }, 'ws/dms/inline/5', 'a.pdf'],
  [{ id: 5, fileName: 'C:\\temp\\..' }, 'ws/dms/inline/5', 'file-5'],
  [{ fileName: 'a.pdf', path: 'ws/report/a' }, 'ws/report/a', 'a.pdf'],
  [
    { fileName: 'n.pdf', path: 'ws/print?name=Été [100%] #1%20b.pdf' },
    'ws/print?name=%C3%89t%C3%A9%20%5B100%25%5D%20%231%20b.pdf',
    'n.pdf',
  ],
])('opens %j', async (file, path, fileName) => {
  await open(file);
  expect(openRemoteFile).toHaveBeenCalledWith({
    url: `https://server/${path}`,
    headers: { Cookie: 'CSRF-TOKEN=TOKEN; JSESSIONID=1' },
    fileName,
    isWanted: expect.any(Function),
  });
  expect(showToastMessage).not.toHaveBeenCalled();
});

test('tells the user about a file that cannot be opened', async () => {
  await open({ fileName: 'a.pdf' });
  expect(openRemoteFile).not.toHaveBeenCalled();
  jest.mocked(openRemoteFile).mockRejectedValueOnce(new Error('404'));
  await open({ id: 5, fileName: 'a.pdf' });
  expect(showToastMessage).toHaveBeenCalledTimes(2);
  expect(showToastMessage).toHaveBeenCalledWith(
    expect.objectContaining({ text1: 'Auth_Error', text2: 'Auth_CannotOpenFile' }),
  );

  await open(null);
  expect(showToastMessage).toHaveBeenCalledTimes(2);
});

test('an impatient press brings no file twice, but says that it is on its way', async () => {
  let arrive = () => {};
  jest.mocked(openRemoteFile).mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await open({ id: 5, fileName: 'a.pdf' });
  await open({ id: 5, fileName: 'a.pdf' });
  expect(openRemoteFile).toHaveBeenCalledTimes(1);
  expect(showToastMessage).toHaveBeenCalledWith(expect.objectContaining({ text2: 'a.pdf' }));

  arrive();
  await open(null);
  await open({ id: 5, fileName: 'a.pdf' });
  expect(openRemoteFile).toHaveBeenCalledTimes(2);
});
