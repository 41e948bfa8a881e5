import { act, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { SaveButton } from '../screens/SaveButton';
import type { StoreAction } from '../store/useDispatch';
import { renderInApp } from '../testing';
import { ServerStopwatch } from './ServerStopwatch';
import { StopwatchType } from './StopwatchType';

const { InProgress } = StopwatchType.status;
const getTime = () => 0;
const button = (name: string) => screen.getByRole('button', { name });

/** Its reading after a press gets lost, or the first one does. */
function Clock({ isUnread = false }) {
  const [isReading, setIsReading] = useState(isUnread);
  const write = () => {
    setIsReading(true);
    return { type: 'clock/write', meta: { outcome: 'done' } };
  };
  return (
    <ServerStopwatch
      status={InProgress}
      getTime={getTime}
      isReading={isReading}
      targets={{ play: 1, pause: 2, stop: 3 }}
      write={write}
      timerFormat="HH:mm:ss"
      isBig
    />
  );
}

afterEach(() => jest.useRealTimers());

test('no press counts while another change of the record is under way', async () => {
  const change = () => (() => new Promise(() => {})) as StoreAction;
  await renderInApp(
    <>
      <SaveButton title="Save" write={change} />
      <Clock />
    </>,
  );
  expect(button('Pause')).toBeEnabled();
  await userEvent.press(button('Save'));
  expect(button('Pause')).toBeDisabled();
});

test('what gets lost after a press is waited for as long as a user has patience', async () => {
  await renderInApp(<Clock />);
  jest.useFakeTimers();
  const { press } = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await press(button('Pause'));
  expect(button('Start')).toBeDisabled();
  await act(async () => jest.advanceTimersByTime(10_000));
  expect(button('Start')).toBeEnabled();
});

test('a clock of which nothing is known yet offers nothing', async () => {
  jest.useFakeTimers();
  await renderInApp(<Clock isUnread />);
  await act(async () => jest.advanceTimersByTime(30_000));
  for (const each of screen.getAllByRole('button')) expect(each).toBeDisabled();
});
