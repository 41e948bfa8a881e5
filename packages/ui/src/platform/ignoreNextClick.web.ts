const ignore = (event: Event) => {
  event.stopPropagation();
  event.preventDefault();
};

/** A mouse button that is let go over the view where it went down clicks it, however far it moved. */
export function ignoreNextClick(): void {
  window.addEventListener('click', ignore, { capture: true, once: true });
  // The click follows the release at once, if it comes at all.
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }), 0);
}
