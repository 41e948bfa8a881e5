import { useCallback, useEffect, useRef, useState } from 'react';

type LatestLoad<Loaded> = { loaded: Loaded; isLoading: boolean; load: () => Promise<void> };

/**
 * Holds what the newest call of `fetch` gave; an older reply that comes late is dropped. Loads at
 * once, on request, and whenever `fetch`, which must keep its identity, is another one. What was
 * held gives way to `getFallback(held)` when a load fails.
 */
export function useLatestLoad<Loaded>(
  fetch: () => Promise<Loaded>,
  initial: Loaded,
  getFallback: (held: Loaded) => Loaded = () => initial,
): LatestLoad<Loaded> {
  const [loaded, setLoaded] = useState(initial);
  const [isLoading, setIsLoading] = useState(true);
  const newestLoad = useRef(0);
  const fallback = useRef(getFallback);
  useEffect(() => {
    fallback.current = getFallback;
  });

  const load = useCallback(async () => {
    newestLoad.current += 1;
    const number = newestLoad.current;
    setIsLoading(true);
    const result = await fetch().then(
      (value) => () => value,
      () => fallback.current,
    );
    if (number !== newestLoad.current) return;
    setLoaded(result);
    setIsLoading(false);
  }, [fetch]);

  useEffect(() => {
    load();
  }, [load]);

  return { loaded, isLoading, load };
}
