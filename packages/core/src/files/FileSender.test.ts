import { toasts } from '../device/toasts';
import { sendFile } from '../platform/sendFile';
import { FileSender } from './FileSender';

jest.mock('../platform/sendFile', () => ({ sendFile: jest.fn() }));

const session = { baseUrl: 'https://server/', token: 'TOKEN', jsessionId: 'JSESSIONID=1' };
const attach = async () => true;

test('files that did not get through are told of once, until they have', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const host = {};
  toasts.addHost(host, { isInPopup: false });
  const getTold = () => toasts.getShownIn(host)?.text2;

  const sender = new FileSender();
  jest.mocked(sendFile).mockRejectedValue(new TypeError('Failed to fetch'));
  for (const name of ['a.png', 'b.png']) {
    sender.send({ name, type: 'image/png', size: 3, base64: 'AAEC' }, { session, attach });
  }
  expect(await sender.finish()).toBe(false);
  expect(getTold()).toMatch(/^Could not upload the file\.\n.*Base_NoAnswer$/);

  jest.mocked(sendFile).mockResolvedValue({ status: 200, body: '{"id": 7}' });
  expect(await sender.finish()).toBe(true);
  expect(getTold()).toBeUndefined();
});
