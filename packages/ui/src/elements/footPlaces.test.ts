/*
 * Checks how far a message 120 high must rise in a window 700 high to clear buttons, the last
 * touch and the keyboard. Views are faked by their top and bottom, and put into the sets that
 * getFootHeight reads. Sets and touch outlive a test, so each case keeps a touch of its own.
 */
import { Dimensions, Keyboard } from 'react-native';
import { keepTouch } from '../config/touchedPlace';
import { footViews, getFootHeight, popupFootViews } from './footPlaces';

const HEIGHT = 700;
const viewAt = (top: number, bottom: number) => ({
  getBoundingClientRect: () => ({ top, bottom }),
});
/**
 * As a touch it grows to -16 to 16 by the margin, and is dropped because it lies in the upper
 * half.
 */
const NOWHERE = viewAt(0, 0);

beforeEach(() => {
  const window = { width: 360, height: HEIGHT, scale: 1, fontScale: 1 };
  jest.spyOn(Dimensions, 'get').mockReturnValue(window);
});
afterEach(() => {
  footViews.clear();
  jest.restoreAllMocks();
});

// Places count from the lowest up. In the 216 case the buttons give 80; the touch, widened to 484
// to 576, leaves 124 below it, less than 80 + 120, so the foot becomes 700 - 484.
test.each([
  ['nothing stands there', [], NOWHERE, false, 0],
  ['buttons of a screen', [viewAt(620, 700)], NOWHERE, false, 80],
  ['buttons behind a pop-up', [viewAt(620, 700)], NOWHERE, true, 0],
  ['a hidden screen', [viewAt(0, 0)], NOWHERE, false, 0],
  ['tools above buttons', [viewAt(620, 700), viewAt(540, 620)], NOWHERE, false, 160],
  ['a button that was pressed in the content', [], viewAt(600, 640), false, 116],
  ['a pressed button with room below it', [], viewAt(500, 560), false, 0],
  ['the same above other buttons', [viewAt(620, 700)], viewAt(500, 560), false, 216],
  ['a window that is all foot', [viewAt(100, 700)], NOWHERE, false, 0],
])('the foot is kept free: %s', (_case, feet, touched, isInPopup, expected) => {
  for (const foot of feet) footViews.add(foot);
  keepTouch(touched);
  expect(getFootHeight({ height: 120, isInPopup })).toBe(expected);
});

test('a message in a pop-up covers none of its buttons, whatever was pressed before', () => {
  keepTouch(viewAt(200, 240));
  const buttons = viewAt(580, 630);
  popupFootViews.add(buttons);
  expect(getFootHeight({ height: 120, isInPopup: true })).toBe(HEIGHT - 580);
  popupFootViews.delete(buttons);
});

// The keyboard's top at 400 starts the foot at 300. Buttons from 340 raise it to 360; those at 620
// would give 80, which is less.
test.each([
  ['lies above it', [], 300],
  ['covers no buttons that it has raised', [viewAt(340, 400)], 360],
  ['minds no buttons that lie behind it', [viewAt(620, 700)], 300],
])('a message with an open keyboard %s', (_case, feet, expected) => {
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  const keyboard = { screenX: 0, screenY: 400, width: 360, height: 300 };
  jest.spyOn(Keyboard, 'metrics').mockReturnValue(keyboard);
  for (const foot of feet) footViews.add(foot);
  keepTouch(NOWHERE);
  expect(getFootHeight({ height: 120, isInPopup: false })).toBe(expected);
});
