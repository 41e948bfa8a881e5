import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, Suspense, use, useEffect, useState } from 'react';

/** What is left settles first: its screens hear that they are no longer in front. */
const REST_AFTER_MS = 1000;

/** Never ends, and keeps none of those who ask to be told: they ask at each change of menu. */
// biome-ignore lint/suspicious/noThenProperty: all that is asked of it.
const FOREVER = { then: () => {} } as unknown as Promise<never>;

function Resting({ isResting, children }: { isResting: boolean; children: ReactNode }) {
  if (isResting) use(FOREVER);
  return children;
}

/**
 * Keeps a menu's screens as they are while the user works in another menu, without drawing them
 * anew at every change: else the app would grow slower with each menu that was opened.
 */
export function RestingWhenLeft({ children }: { children: ReactNode }) {
  // The library's own hook: the app's tells a frame late, and the menu would come back empty.
  const isFocused = useIsFocused();
  const [isLeft, setIsLeft] = useState(false);

  useEffect(() => {
    if (isFocused) {
      setIsLeft(false);
      return;
    }
    const timer = setTimeout(() => setIsLeft(true), REST_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isFocused]);

  return (
    <Suspense fallback={null}>
      <Resting isResting={isLeft && !isFocused}>{children}</Resting>
    </Suspense>
  );
}
