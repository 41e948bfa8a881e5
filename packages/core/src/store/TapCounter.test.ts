import { TapCounter } from './TapCounter';

const ID = 7;
const done = { meta: { outcome: 'done' } };
const refused = { meta: { outcome: 'refused' } };

/** Each write waits until the test ends it. */
function watchWrites() {
  const ends: ((completed: object) => void)[] = [];
  const write = jest.fn(
    (_count: number, _before?: object) => new Promise<object>((resolve) => ends.push(resolve)),
  );
  const end = async (completed: object) => {
    ends.shift()?.(completed);
    await jest.advanceTimersByTimeAsync(0);
  };
  return { write, end };
}

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('taps count until the record has a new version, and wait for those before them', async () => {
  const { write, end } = watchWrites();
  const counter = new TapCounter();
  counter.add(ID, 1, { version: 1, write });
  counter.add(ID, 1, { version: 1, write });
  await jest.advanceTimersByTimeAsync(2_000);
  counter.add(ID, 3, { version: 1, write });
  await jest.advanceTimersByTimeAsync(2_000);
  expect(write.mock.calls).toEqual([[2, undefined]]);
  expect([counter.getCount(ID, 1), counter.getCount(ID, 2)]).toEqual([5, 3]);

  counter.renew(ID, { version: 2, write });
  await end(done);
  expect(write).toHaveBeenLastCalledWith(3, done);
  expect([counter.getCount(ID, 2), counter.getCount(ID, 3)]).toEqual([3, 0]);
});

test('a refusal takes its taps back, and whoever sends them all is told', async () => {
  const { write, end } = watchWrites();
  const counter = new TapCounter();
  counter.add(ID, 2, { version: 1, write });
  void counter.send(ID);
  await jest.advanceTimersByTimeAsync(0);
  counter.add(ID, 1, { version: 1, write });
  const areSent = counter.sendAll();
  await end(refused);
  expect(counter.getCount(ID, 1)).toBe(1);
  await end(done);
  expect(await areSent).toBe(false);
  expect(await counter.sendAll()).toBe(true);
});

test('what is taken back or dropped is never sent', async () => {
  const { write } = watchWrites();
  const counter = new TapCounter();
  counter.add(ID, 1, { write });
  counter.add(ID, -1, { write });
  counter.add(8, 1, { write });
  counter.drop(8);
  await jest.advanceTimersByTimeAsync(5_000);
  expect(write).not.toHaveBeenCalled();
});
