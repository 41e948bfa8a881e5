import { afterFrame } from '@yav/ui';
import { useEffect, useState } from 'react';

/**
 * False until the screen that calls it has been seen once, so that it opens at once and its content
 * follows. The content is then drawn in one go: drawn in the gaps, it would begin anew with each
 * reply that comes in.
 */
export function useIsOpen(): boolean {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => afterFrame(() => setIsOpen(true)), []);
  return isOpen;
}
