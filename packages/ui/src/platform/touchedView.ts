/** A native view, as a touch event names it and as a reference holds it. */
export type NativeView = object & { contains?(other: unknown): boolean };

export function isViewWithin(wrapper: NativeView, view: NativeView): boolean {
  return wrapper === view || wrapper.contains?.(view) === true;
}
