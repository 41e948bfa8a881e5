/*
 * Checks that a dropped box is moved back inside the window and below a header of 60.
 */
import { clampToWindow } from './dragBounds';

const box = { width: 60, height: 60 };
const window = { width: 360, height: 640 };

// At the bottom right, 360 - 60 gives 300 and 640 - 60 gives 580.
test.each([
  ['left of the window', { x: -30, y: 200 }, { x: 0, y: 200 }],
  ['over the header', { x: 10, y: 20 }, { x: 10, y: 60 }],
  ['past the bottom right', { x: 350, y: 700 }, { x: 300, y: 580 }],
  ['inside', { x: 100, y: 100 }, { x: 100, y: 100 }],
])('dropped %s', (_, corner, expected) => {
  expect(clampToWindow(corner, box, window, 60)).toEqual(expected);
});
