import { useCallback, useEffect, useState } from 'react';

type Fetch<Answer> = () => Promise<Answer>;

/**
 * What `fetch` gives, undefined until then: the answer to an earlier `fetch` never shows. It must
 * keep its identity and never reject.
 */
export function useAnswer<Answer>(fetch: Fetch<Answer>) {
  const [held, setHeld] = useState<{ fetch: Fetch<Answer>; answer: Answer }>();
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again.
  useEffect(() => {
    let isCurrent = true;
    setHeld(undefined);
    fetch().then((answer) => {
      if (isCurrent) setHeld({ fetch, answer });
    });
    return () => {
      isCurrent = false;
    };
  }, [fetch, attempt]);

  return {
    answer: held?.fetch === fetch ? held.answer : undefined,
    /** Takes a newer state of what was asked, unless something else is asked by now. */
    replaceAnswer: useCallback(
      (answer: Answer) =>
        setHeld((current) => (current?.fetch === fetch ? { fetch, answer } : current)),
      [fetch],
    ),
    askAgain: useCallback(() => setAttempt((number) => number + 1), []),
  };
}
