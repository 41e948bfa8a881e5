export type Point = { x: number; y: number };
export type Size = { width: number; height: number };

/** The nearest place where a dropped box lies inside the window and below the header. */
export function clampToWindow(corner: Point, box: Size, window: Size, headerHeight: number): Point {
  const clamp = (value: number, min: number, length: number, end: number) =>
    value < min ? min : value + length > end ? end - length : value;

  return {
    x: clamp(corner.x, 0, box.width, window.width),
    y: clamp(corner.y, headerHeight, box.height, window.height),
  };
}
