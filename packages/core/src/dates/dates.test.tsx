import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OutsideAlerterProvider, Text } from '@yav/ui';
import { AppState } from 'react-native';
import { DateInput } from './DateInput';
import { getMonthDays } from './getMonthDays';
import { getPeriodPieces } from './PeriodDisplay';
import { PeriodInput } from './PeriodInput';
import { Stopwatch } from './Stopwatch';
import { StopwatchType } from './StopwatchType';

jest.mock('../translations/useTranslator', () => {
  const texts: Record<string, string> = {
    Base_DateFormat: 'MM/DD/YYYY',
    Base_DateTimeFormat: 'MM/DD/YYYY HH:mm',
  };
  const translator = { t: (key: string) => texts[key] ?? key };
  return { useTranslator: () => translator };
});

const { Ready, InProgress } = StopwatchType.status;
const day = (date: number, month = 'Feb', year = 2026) => ({ day: 'Mon', date, month, year });
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

describe('date input', () => {
  const date = new Date(2026, 1, 5, 9, 30);

  test('reports a date only when it is confirmed', async () => {
    const onDateChange = jest.fn();
    await render(<DateInput mode="date" defaultDate={date} onDateChange={onDateChange} />);
    const field = () => screen.getByText(/^\d\d\/\d\d\/\d{4}$/);

    await fireEvent.press(field());
    await fireEvent.press(screen.getByText('12'));
    expect(field().props.children).toBe('02/12/2026');
    await fireEvent.press(field());
    expect(field().props.children).toBe('02/05/2026');
    expect(onDateChange).not.toHaveBeenCalled();

    await fireEvent.press(field());
    await fireEvent.press(screen.getByText('12'));
    await press('Base_Confirm');
    expect(onDateChange).toHaveBeenCalledWith(new Date(2026, 1, 12, 9, 30));
  });

  test('shows no time that was typed and never confirmed', async () => {
    const onDateChange = jest.fn();
    await render(
      <OutsideAlerterProvider>
        <DateInput defaultDate={date} onDateChange={onDateChange} />
        <Text>Save</Text>
      </OutsideAlerterProvider>,
    );
    await fireEvent.press(screen.getByText('02/05/2026 09:30'));
    const minutes = screen.getByLabelText('Base_Minutes');
    await fireEvent(minutes, 'focus');
    await fireEvent.changeText(minutes, '15');
    await fireEvent(screen.getByText('Save'), 'touchStart', { target: {} });
    expect(screen.queryByLabelText('Base_Minutes')).toBeNull();
    expect(screen.getByText('02/05/2026 09:30')).toBeTruthy();
    expect(onDateChange).not.toHaveBeenCalled();
  });

  test('the end keeps its distance from the start', async () => {
    const [changeStart, changeEnd] = [jest.fn(), jest.fn()];
    await render(
      <PeriodInput
        startDateConfig={{ date, onDateChange: changeStart }}
        endDateConfig={{ onDateChange: changeEnd }}
        defaultIntervalHours={2}
      />,
    );
    expect(changeEnd).toHaveBeenCalledWith(new Date(2026, 1, 5, 11, 30));
    expect(changeStart).not.toHaveBeenCalled();
  });
});

test.each([
  [day(5), null, '5 Feb 2026'],
  [day(5), day(20), '5 - 20 Feb 2026'],
  [day(5), day(2, 'Mar'), '5 Feb - 2 Mar 2026'],
  [day(5, 'Dec', 2025), day(2, 'Jan'), 'Dec 2025 - Jan 2026'],
])('a period is told in few words', (start, end, expected) => {
  expect(
    getPeriodPieces(start, end)
      .map(({ text }) => text)
      .join(''),
  ).toBe(expected);
});

test('a month fills whole weeks from Monday on', () => {
  const days = getMonthDays(2026, 1);
  expect(days.slice(0, 7)).toEqual([null, null, null, null, null, null, 1]);
  expect(days).toHaveLength(35);
});

describe('stopwatch', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('runs, pauses and follows the caller again after a refused press', async () => {
    const watch = (refreshKey: number) => (
      <Stopwatch timerFormat="mm:ss" startTime={60_000} refreshKey={refreshKey} />
    );
    await render(watch(1));
    await press('Base_Start');
    await act(async () => void jest.advanceTimersByTime(1_000));
    await act(async () => void jest.advanceTimersByTime(1_000));
    expect(screen.getByText('01:02')).toBeTruthy();

    await screen.rerender(watch(2));
    expect(screen.getByText('01:00')).toBeTruthy();
    expect(screen.getByText('Stopwatch_Status_Ready')).toBeTruthy();
  });

  test('shows only what the caller says when asked to', async () => {
    const onPlay = jest.fn();
    await render(<Stopwatch timerFormat="mm:ss" status={Ready} useObjectStatus onPlay={onPlay} />);
    await press('Base_Start');
    expect(onPlay).toHaveBeenCalled();
    expect(screen.queryByLabelText('Base_Pause')).toBeNull();
  });

  test('asks for the true state on the return to the foreground', async () => {
    const listen = jest.spyOn(AppState, 'addEventListener');
    const getTimerState = () => ({ status: InProgress, time: 125_000 });
    await render(<Stopwatch timerFormat="mm:ss" getTimerState={getTimerState} />);
    const [, change] = listen.mock.calls.at(-1) as any;
    await act(async () => change('background'));
    await act(async () => change('active'));
    expect(screen.getByText('02:05')).toBeTruthy();
  });
});
