const MIN_TOUCH_SIZE = 44;

/** How far a small control has to answer touches around itself to be hit by a thumb. */
export const getTouchSlop = (size: number): number => Math.max(0, (MIN_TOUCH_SIZE - size) / 2);
