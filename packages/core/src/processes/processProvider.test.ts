/*
 * Runs processes through the real processProvider and processStorage and looks at what is left:
 * counts, records, toasts and handler calls. Both singletons live on from test to test, so start
 * gives each process a new key and the unread count is compared with its value before.
 */
import { showToastMessage } from '../device/showToastMessage';
import { installSessionInterceptors } from '../server/sessionInterceptors';
import { storage } from '../storage/storage';
import { ProcessStatus } from './ProcessItem';
import { processProvider } from './processProvider';
import { processStorage } from './processStorage';

jest.mock('../device/showToastMessage');

const translator = { t: (key: string) => key };
/**
 * A timer fires after the promise callbacks already queued, so by then a process that settles at
 * once has been through its end.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
let lastKey = 0;

function start(process: () => Promise<any>, handlers = {}) {
  const key = String(++lastKey);
  processProvider.registerProcess(key, { name: 'Import', process, ...handlers });
  // Not awaited, so that tests can look at the state straight after the start.
  void processProvider.runProcess(key, translator);
  return key;
}

test('a process runs beside the app and ends with its handler', async () => {
  const onSuccess = jest.fn();
  const unread = processStorage.getNumberUnreadProcess();
  const keys = [start(async () => 'done', { onSuccess }), start(async () => 'done')];
  // onStart runs before runProcess first gives way, so both are counted without waiting.
  expect(processProvider.getNumberRunningProcess()).toBe(2);

  await settle();
  expect(onSuccess).toHaveBeenCalledWith('done');
  expect(processProvider.getNumberRunningProcess()).toBe(0);
  expect(processStorage.getNumberUnreadProcess()).toBe(unread + 2);
  expect(processStorage.getProcessList().find(({ key }) => key === keys[0])).toMatchObject({
    status: ProcessStatus.Success,
    executed: true,
    startedDate: expect.any(String),
    endDate: expect.any(String),
  });
});

test('a handler that throws is logged and leaves the process a success', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const onError = jest.fn();
  const onSuccess = () => {
    throw new Error('handler');
  };
  const key = start(async () => 1, { onSuccess, onError });
  await settle();

  // The status comes from the process alone; a throw in onSuccess neither turns it to Failed nor
  // calls onError.
  expect(processProvider.getProcess(key)!.status).toBe(ProcessStatus.Success);
  expect(processProvider.getNumberRunningProcess()).toBe(0);
  expect(onError).not.toHaveBeenCalled();
  expect(log).toHaveBeenCalledWith(expect.stringContaining('handler'));
});

test('a process of the last user ends without a word to the next one', async () => {
  jest.mocked(showToastMessage).mockClear();
  const onSuccess = jest.fn();
  const keys = [start(async () => 1, { onSuccess }), start(async () => 2, { onSuccess })];
  processProvider.notifyMe(keys[0]);
  // Opens a new session while both processes are pending, so isSameSession in executeProcess turns
  // false.
  installSessionInterceptors('http://server/', 'token of the next user');
  await settle();

  expect(processProvider.getProcess(keys[0])!.status).toBe(ProcessStatus.Success);
  expect(showToastMessage).not.toHaveBeenCalled();
  expect(onSuccess).not.toHaveBeenCalled();
});

test('who asked to be told gets a toast, whose press ends the process once', async () => {
  const onError = jest.fn();
  const key = start(() => Promise.reject('No paper'), { onError });
  processProvider.notifyMe(key);
  await settle();

  const toast = jest.mocked(showToastMessage).mock.lastCall![0];
  // A string response takes the place of the translated message in text2.
  expect(toast).toMatchObject({ type: 'error', text1: 'Base_Error', text2: 'No paper' });
  expect(onError).not.toHaveBeenCalled();
  toast.onPress!();
  // The first press sets executed, on which runEndHandler returns at the second.
  toast.onPress!();
  expect(onError).toHaveBeenCalledTimes(1);
});

test('no secret of a failed request reaches the store, and no response breaks the end', async () => {
  const failure = Object.assign(new Error('refused'), {
    config: { headers: { 'x-csrf-token': 'secret' } },
    response: { status: 403, headers: { 'set-cookie': 'secret' } },
  });
  // An object that holds itself makes JSON.stringify throw; the end must still be reached.
  const endless: any = {};
  endless.self = endless;
  const keys = [start(() => Promise.reject(failure)), start(async () => endless)];
  await settle();

  const stored = JSON.stringify(storage.getItem('PROCESS_LIST_KEY'));
  expect(stored).toContain('refused');
  expect(stored).not.toContain('secret');
  // Neither process has a handler, yet both end as executed.
  expect(keys.map((key) => processProvider.getProcess(key)!.executed)).toEqual([true, true]);
});

test('processes older than a month are forgotten', () => {
  // The first record left by the earlier tests serves as a template.
  const [record] = processStorage.getProcessList();
  const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
  // A calendar month has 28 to 31 days, so 62 and 27 lie clear of the limit on either side; a
  // missing start counts as the epoch and is old.
  processStorage.saveProcessList([
    { ...record, key: 'old', startedDate: daysAgo(62) },
    { ...record, key: 'recent', startedDate: daysAgo(27) },
    { ...record, key: 'never started', startedDate: null },
  ]);
  processProvider.setNumberUnreadProcess(5);

  processProvider.removeOldProcesses();

  expect(processStorage.getProcessList().map(({ key }) => key)).toEqual(['recent']);
  // Five unread with one record kept is lowered to 1.
  expect(processStorage.getNumberUnreadProcess()).toBe(1);
});

test('an unknown process is refused', async () => {
  // getProcess logs the unknown key before runProcess rejects.
  jest.spyOn(console, 'error').mockImplementation();
  await expect(processProvider.runProcess('none', translator)).rejects.toThrow(
    'Process with key none not found.',
  );
});
