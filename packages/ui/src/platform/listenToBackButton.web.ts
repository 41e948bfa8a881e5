/** A browser's own button goes back in its history, whatever is open. */
export const listenToBackButton = (_onBack: () => boolean) => () => {};
