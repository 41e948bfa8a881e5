import { sendFile } from '../platform/sendFile';
import { apiProviderConfig } from '../server/ApiProviderConfig';
import { uploadBase64 } from './uploadBase64';

jest.mock('../platform/sendFile', () => ({ sendFile: jest.fn() }));

const session = { baseUrl: 'https://server/', token: 'TOKEN', jsessionId: 'JSESSIONID=1' };
const fileNamed = (name: string) => ({ name, type: 'image/png', size: 3, base64: 'AAEC' });

const answer = (status: number, body: string) =>
  jest.mocked(sendFile).mockResolvedValue({ status, body });

test('sends the file with its description and the session', async () => {
  answer(200, '{"id": 7, "fileName": "a.png"}');
  await expect(uploadBase64(fileNamed('a.png'), session)).resolves.toMatchObject({ id: 7 });
  expect(sendFile).toHaveBeenCalledWith({
    url: 'https://server/ws/files/upload',
    base64: 'AAEC',
    headers: {
      'Content-Type': 'application/octet-stream',
      'Content-Length': '3',
      'X-File-Name': 'a.png',
      'X-File-Type': 'image/png',
      'X-File-Size': '3',
      'X-File-Offset': '0',
      'x-csrf-token': 'TOKEN',
      Cookie: 'CSRF-TOKEN=TOKEN; JSESSIONID=1',
    },
  });
});

test.each([
  ['Reçu n° 7 d’œufs, Zoé (1).pdf', "Recu no 7 d'oeufs, Zoe (1).pdf"],
  ['100%25.pdf', '100_25.pdf'],
  ['a\r\nb\ud800图.pdf', 'a_b_.pdf'],
])('writes the name %j as every server reads it', async (name, expected) => {
  answer(200, '{"id": 7}');
  await uploadBase64(fileNamed(name), session);
  expect(jest.mocked(sendFile).mock.lastCall?.[0].headers['X-File-Name']).toBe(expected);
});

test.each([
  [200, '{"fileName": "a.png"}', 'No metafile created'],
  [500, '{"id": 7}', 'The server answered 500'],
  [200, '<html>', 'JSON'],
])('fails on status %i with %s', async (status, body, message) => {
  answer(status, body);
  await expect(uploadBase64(fileNamed('a.png'), session)).rejects.toThrow(message);
});

test('an upload that the server no longer lets in ends the session in the app, too', async () => {
  answer(401, '');
  await expect(uploadBase64(fileNamed('a.png'), session)).rejects.toThrow('401');
  expect(apiProviderConfig.getSessionExpired()).toBe(true);
});
