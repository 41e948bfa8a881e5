/** The event that every touch begins with. */
export const touchStartEvent = 'onTouchStart';
