import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { ActionCard } from '@yav/ui';
import { type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import { ServerStopwatch } from '../dates/ServerStopwatch';
import { StopwatchType } from '../dates/StopwatchType';
import type { StoreAction } from '../store/useDispatch';
import { renderInApp } from '../testing';
import { SaveButton } from './SaveButton';

type Touched = ReturnType<typeof screen.getByText>;

const done = jest.fn();
const write = (step: string) => () => {
  done(step);
  return { type: 'report/write' };
};
const getTime = () => 0;

const button = (name: string) => screen.getByRole('button', { name });
const touch = (target: Touched) => fireEvent(target, 'touchStart', { target: {} });
const press = async (name: string, target = screen.getByText(name)) => {
  await touch(target);
  await userEvent.press(target);
};

function Report({ isOneButton }: { isOneButton: boolean }) {
  const [step, setStep] = useState('Send');
  const send = () => {
    setStep('Validate');
    return write(step)();
  };
  return <SaveButton key={isOneButton ? '' : step} title={step} write={send} />;
}

test.each([true, false])('no second press on "Send" validates (one button: %s)', async (is) => {
  done.mockClear();
  await renderInApp(<Report isOneButton={is} />);

  await waitFor(() => expect(screen.getByRole('button')).toBeEnabled());
  await press('Send');
  await press('Validate');
  expect(done.mock.calls).toEqual([['Send']]);
  await waitFor(() => expect(screen.getByRole('button')).toBeEnabled());
  await press('Validate');
  expect(done.mock.calls).toEqual([['Send'], ['Validate']]);
});

/** What a touch brings under the finger. */
function Opening({ children }: { children: ReactElement }) {
  const [isOpen, setIsOpen] = useState(false);
  return isOpen ? children : <Text onPress={() => setIsOpen(true)}>Open</Text>;
}

const clock = (
  <ServerStopwatch
    status={StopwatchType.status.InProgress}
    getTime={getTime}
    targets={{ play: 1, pause: 2, stop: 3, cancel: 4 }}
    write={write('clock')}
    timerFormat="HH:mm:ss"
    isBig
  />
);
const card = (
  <ActionCard
    translator={(key) => key}
    actionList={[
      { iconName: 'trash3-fill', helper: 'Delete', large: true, isWrite: true },
      { iconName: 'plus-lg', helper: 'More' },
    ]}
  >
    <Text>Line</Text>
  </ActionCard>
);

test.each([
  ['a button', <SaveButton key="" title="Realize" write={write('Realize')} />, ['Realize'], []],
  ['a clock', clock, ['Finish', 'Cancel'], ['Pause']],
])('%s that a touch has opened ends nothing at first', async (_, opened, resting, ready) => {
  await renderInApp(<Opening>{opened}</Opening>);
  await press('Open');
  for (const name of resting) expect(button(name)).toBeDisabled();
  for (const name of ready) expect(button(name)).toBeEnabled();
  await waitFor(() => expect(button(resting[0])).toBeEnabled());
});

test('what unfolds under the finger removes nothing at first, and counts at once', async () => {
  await renderInApp(card);
  await press('dots', button('Base_SeeActions'));
  expect(button('Delete')).toBeDisabled();
  expect(button('More')).toBeEnabled();
  await waitFor(() => expect(button('Delete')).toBeEnabled());
});

test('a button rests when a press on the screen above it has brought it back', async () => {
  const { navigation } = await renderInApp(<SaveButton title="Realize" write={write('Realize')} />);
  await waitFor(() => expect(button('Realize')).toBeEnabled());
  await act(async () => navigation.navigate('UserScreen'));
  const above = screen.getByText('Realize', { includeHiddenElements: true });
  await touch(above);
  await act(async () => navigation.goBack());
  expect(button('Realize')).toBeDisabled();
  await waitFor(() => expect(button('Realize')).toBeEnabled());
});

test.each([
  ['refused', { meta: { outcome: 'refused' } }, 0],
  ['taken', undefined, 1],
])('taps on a button that waits for a change, which is then %s', async (_, completed, ends) => {
  let answer = () => {};
  const change = () =>
    (() =>
      new Promise((resolve) => {
        answer = () => resolve(completed);
      })) as StoreAction;
  done.mockClear();
  await renderInApp(
    <>
      <SaveButton title="Validate" write={change} />
      <SaveButton title="Realize" write={write('Realize')} />
    </>,
  );
  await waitFor(() => expect(button('Validate')).toBeEnabled());
  await press('Validate');
  await press('Realize');
  await act(async () => answer());
  await press('Realize');
  expect(done).toHaveBeenCalledTimes(ends);
  await waitFor(() => expect(button('Realize')).toBeEnabled());
  await press('Realize');
  expect(done).toHaveBeenCalledTimes(ends + 1);
});
