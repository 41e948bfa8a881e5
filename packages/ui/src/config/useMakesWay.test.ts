/*
 * Plays keyboard events to useMakesWay. The mocked Keyboard.addListener keeps the handlers by
 * event name, so that a test can call them with a keyboard edge of its choice, while the focused
 * input is the same plain object throughout.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Keyboard, TextInput } from 'react-native';
import { useMakesWay } from './useMakesWay';

const handlers = new Map<string, (event: any) => void>();
const field = {};

beforeEach(() => {
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, handler) => {
    handlers.set(event, handler);
    return { remove: () => handlers.delete(event) } as any;
  });
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as any);
});

const openKeyboard = (screenY: number) =>
  act(async () => handlers.get('keyboardDidShow')?.({ endCoordinates: { screenY } }));

test('a band makes way for a field on a low phone, while the keyboard is open', async () => {
  const band = { current: { contains: () => false } };
  const { result } = await renderHook(() => useMakesWay(band, 'band'));

  // A band needs 450 free above the keyboard: an edge at 600 leaves it in place, one at 340 sends
  // it away.
  await openKeyboard(600);
  expect(result.current).toBe(false);
  await openKeyboard(340);
  expect(result.current).toBe(true);
  await act(async () => handlers.get('keyboardDidHide')?.({}));
  expect(result.current).toBe(false);
});

test('a band stays when the user types into it', async () => {
  // Contains the focused field, which outweighs the lack of room at the same edge of 340.
  const searchBand = { current: { contains: (view: unknown) => view === field } };
  const { result } = await renderHook(() => useMakesWay(searchBand, 'band'));
  await openKeyboard(340);
  expect(result.current).toBe(false);
});
