/** Where a view stands in the window. */
export type Place = { top: number; bottom: number };

/** Where a finger touches the window. */
export type Point = { x: number; y: number };

/** A native view, as a touch event names it and as a reference holds it. */
export type NativeView = object & {
  contains?(other: unknown): boolean;
  getBoundingClientRect?(): Place;
};

export function isViewWithin(wrapper: NativeView, view: NativeView): boolean {
  return wrapper === view || wrapper.contains?.(view) === true;
}
