import { useDeferredValue, useEffect, useState } from 'react';

/**
 * False until the screen that calls it has been drawn once, so that it opens at once and its
 * content follows. The content is then drawn in one go: drawn in the gaps, it would begin anew with
 * each reply that comes in.
 */
export function useIsOpen(): boolean {
  const isDrawn = useDeferredValue(true, false);
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    if (isDrawn) setIsOpen(true);
  }, [isDrawn]);

  return isOpen;
}
