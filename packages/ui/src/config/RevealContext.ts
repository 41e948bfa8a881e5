import { createContext, useCallback, useContext, useRef } from 'react';
import type { HostInstance } from 'react-native';

/** Scrolls until the view is seen as a whole, or as far as the field above it stays in sight. */
export type Reveal = (view: HostInstance) => void;

export const staysInPlace: Reveal = () => {};

export const RevealContext = createContext(staysInPlace);

/** For a view that opens below its field: it comes into sight by itself. */
export function useRevealed() {
  const reveal = useContext(RevealContext);
  const ref = useRef<HostInstance>(null);
  const onLayout = useCallback(() => {
    if (ref.current) reveal(ref.current);
  }, [reveal]);
  return { ref, onLayout };
}
