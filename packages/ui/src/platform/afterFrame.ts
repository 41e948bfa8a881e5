/** Runs once the user has seen what is being drawn now. */
export const afterFrame = (run: () => void) => {
  requestAnimationFrame(() => setTimeout(run));
};
