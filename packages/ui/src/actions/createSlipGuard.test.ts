import { keepTouchedPlace } from '../config/touchedPlace';
import { createSlipGuard } from './createSlipGuard';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

const touch = (top: number) =>
  keepTouchedPlace({ getBoundingClientRect: () => ({ top, bottom: top + 60 }) });

test.each([
  ['of a double tap on a card that is gone', { top: 100, delays: [180], isOtherCard: true }, 1],
  ['on the next card', { top: 180, delays: [180], isOtherCard: true }, 2],
  ['on the same card', { top: 100, delays: [180], isOtherCard: false }, 2],
  ['of an impatient user', { top: 100, delays: [800], isOtherCard: true }, 1],
  ['after others that found no button', { top: 100, delays: [800, 800], isOtherCard: true }, 1],
  ['after a look at the list', { top: 100, delays: [900], isOtherCard: true }, 2],
])('the last tap %s', (_, { top, delays, isOtherCard }, presses) => {
  const onPress = jest.fn();
  const guard = createSlipGuard();
  jest.advanceTimersByTime(10_000);
  touch(100);
  guard(onPress)();
  for (const delay of delays) {
    jest.advanceTimersByTime(delay);
    touch(top);
  }
  (isOtherCard ? createSlipGuard() : guard)(onPress)();
  expect(onPress).toHaveBeenCalledTimes(presses);
});
