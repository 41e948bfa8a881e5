import { readInTime } from './readInTime';

const LOST = 60_000;

test.each([
  ['the second one, where the first got lost', LOST, 500, {}, 'second', 10_500],
  ['the first one, where it is only late', 12_000, 5_000, {}, 'first', 12_000],
  ['the first one, where the second is refused', 12_000, 500, { status: -1 }, 'first', 12_000],
])('a late read is sent once more, and answered by %s', async (...row) => {
  const [, first, second, data, name, time] = row;
  jest.useFakeTimers({ now: 0 });
  const replies = [
    { after: first, statusText: 'first', data: {} },
    { after: second, statusText: 'second', data },
  ];
  const answered = jest.fn();
  const read = readInTime(async () => {
    const { after, ...reply } = replies.shift()!;
    await new Promise((resolve) => setTimeout(resolve, after));
    return reply;
  });
  void read.then(({ statusText }) => answered(statusText, Date.now()));
  await jest.advanceTimersByTimeAsync(LOST);
  expect(answered).toHaveBeenCalledWith(name, time);
  jest.useRealTimers();
});
