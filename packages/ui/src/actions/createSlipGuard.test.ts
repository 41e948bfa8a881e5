/*
 * Taps at chosen places and times on fake timers, and counts which presses the guard lets through.
 */
import { keepTouch } from '../config/touchedPlace';
import { createSlipGuard } from './createSlipGuard';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

const touch = (y: number) => keepTouch({}, { x: 350, y });

test.each([
  ['of a double tap on a card that is gone', { y: 110, delays: [180], isOtherCard: true }, 1],
  ['on the next card', { y: 180, delays: [180], isOtherCard: true }, 2],
  ['on the same card', { y: 110, delays: [180], isOtherCard: false }, 2],
  ['of an impatient user', { y: 110, delays: [800], isOtherCard: true }, 1],
  ['after others that found no button', { y: 110, delays: [800, 800], isOtherCard: true }, 1],
  ['after a look at the list', { y: 110, delays: [900], isOtherCard: true }, 2],
])('the last tap %s', (_, { y, delays, isOtherCard }, presses) => {
  const onPress = jest.fn();
  const guard = createSlipGuard();
  // The last press is remembered across guards, so a long pause keeps each case apart from the one
  // before.
  jest.advanceTimersByTime(10_000);
  touch(100);
  guard(onPress)();
  // The limit runs from tap to tap: 800 twice is still one series, though 1600 after the first,
  // while a single 900 starts a new one.
  for (const delay of delays) {
    jest.advanceTimersByTime(delay);
    touch(y);
  }
  // A new guard stands for another card.
  (isOtherCard ? createSlipGuard() : guard)(onPress)();
  expect(onPress).toHaveBeenCalledTimes(presses);
});
