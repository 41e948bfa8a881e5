import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ConfigProvider } from '@yav/ui';
import { useNavigation } from '../screens/useNavigation';
import { LoaderPopup } from './LoaderPopup';
import { processProvider } from './processProvider';

jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => true }));
jest.mock('../screens/useNavigation');
jest.mock('../device/showToastMessage');

const goBack = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  goBack.mockClear();
  jest.mocked(useNavigation).mockReturnValue({ goBack } as any);
});
afterEach(() => jest.useRealTimers());

const popup = (process: () => Promise<any>, start = true) => (
  <ConfigProvider>
    <LoaderPopup start={start} name="Import" process={process} />
  </ConfigProvider>
);

const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

test('one process starts each time that start turns true, whatever else changes', async () => {
  const run = jest.fn(async () => 'done');
  await render(popup(() => run()));
  await screen.rerender(popup(() => run()));
  await wait(2_000);
  expect(run).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Base_Loader_NotifyMe')).toBeNull();

  await screen.rerender(popup(run, false));
  await screen.rerender(popup(run));
  expect(run).toHaveBeenCalledTimes(2);
});

test('a long process offers to leave, and tells its end later', async () => {
  let finish = (_result: string) => {};
  const notifyMe = jest.spyOn(processProvider, 'notifyMe');
  await render(popup(() => new Promise((resolve) => (finish = resolve))));
  expect(screen.queryByText('Base_Loader_NotifyMe')).toBeNull();

  await wait(1_000);
  await fireEvent.press(screen.getByText('Base_Loader_NotifyMe'));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(notifyMe).toHaveBeenCalledTimes(1);

  await act(async () => finish('done'));
  expect(screen.queryByText('Base_Loader_NotifyMe')).toBeNull();
});
