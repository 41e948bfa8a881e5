import { keepTouchedPlace } from '../config/touchedPlace';
import { createSlipGuard } from './createSlipGuard';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

test.each([
  ['of a double tap on a card that is gone', { top: 100, delay: 180, isOtherCard: true }, 1],
  ['on the next card', { top: 180, delay: 180, isOtherCard: true }, 2],
  ['on the same card', { top: 100, delay: 180, isOtherCard: false }, 2],
  ['of an impatient user', { top: 100, delay: 800, isOtherCard: true }, 1],
  ['after a look at the list', { top: 100, delay: 900, isOtherCard: true }, 2],
])('the second tap %s', (_, { top, delay, isOtherCard }, presses) => {
  const tapAt = (place: number, press: () => void) => {
    keepTouchedPlace({ getBoundingClientRect: () => ({ top: place, bottom: place + 60 }) });
    press();
  };
  const onPress = jest.fn();
  const guard = createSlipGuard();
  jest.advanceTimersByTime(10_000);
  tapAt(100, guard(onPress));
  jest.advanceTimersByTime(delay);
  tapAt(top, (isOtherCard ? createSlipGuard() : guard)(onPress));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
