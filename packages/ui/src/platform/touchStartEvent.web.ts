/** In a browser the mouse counts as well. */
export const touchStartEvent = 'onPointerDown';
