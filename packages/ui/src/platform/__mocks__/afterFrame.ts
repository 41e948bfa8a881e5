/** Tests have no frames. */
export const afterFrame = (run: () => void) => run();
