/** A browser has no such bar. */
export function hideNavigationBar(): void {}
