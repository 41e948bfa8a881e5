/*
 * Renders the process list over three records written to processStorage and follows it from the
 * opening view of today to all processes and then to one status. On the way it checks that opening
 * the screen clears the unread count.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ConfigProvider } from '@yav/ui';
import { configI18n } from '../translations/configI18n';
import { en } from '../translations/en';
import { type ProcessItem, ProcessStatus } from './ProcessItem';
import { ProcessListScreen } from './ProcessListScreen';
import { processStorage } from './processStorage';

jest.mock('../device/showToastMessage');

const processOf = (key: string, status: ProcessStatus, startedDate: string): ProcessItem => ({
  key,
  name: key,
  status,
  startedDate,
  endDate: null,
  executed: false,
  loading: false,
  notifyMe: false,
  response: null,
});

test('shows the processes of today, those still running, and on demand all', async () => {
  configI18n({ resources: [{ lng: 'en', translationsObject: en }] });
  const lastWeek = new Date(Date.now() - 7 * 86_400_000).toISOString();
  processStorage.saveNumberUnreadProcess(2);
  // Goes past processProvider, whose map was filled on import; the screen takes its list from the
  // storage.
  processStorage.saveProcessList([
    processOf('old', ProcessStatus.Failed, lastWeek),
    processOf('unfinished', ProcessStatus.InProgress, lastWeek),
    processOf('fresh', ProcessStatus.Success, new Date().toISOString()),
  ]);
  // Keeps the order of this array, so the checks tell which cards are there and not how they are
  // sorted.
  const shown = () => ['old', 'unfinished', 'fresh'].filter((name) => screen.queryByText(name));

  await render(<ProcessListScreen />, { wrapper: ConfigProvider });
  expect(shown()).toEqual(['unfinished', 'fresh']);
  expect(processStorage.getNumberUnreadProcess()).toBe(0);

  await fireEvent.press(screen.getByText('All'));
  expect(shown()).toEqual(['old', 'unfinished', 'fresh']);

  await fireEvent.press(screen.getByText('Failed'));
  expect(shown()).toEqual(['old']);
});
