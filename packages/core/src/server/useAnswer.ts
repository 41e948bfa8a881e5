import { useRowSight } from '@yav/ui';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useLanguageChanges } from '../translations/answerLanguage';
import { useRereadEffect } from './RereadRows';

type Ask<Answer> = () => Promise<Answer>;

type Options = {
  /** The answer before stays until the new one arrives: a chart while its form is being changed. */
  keepsEarlier?: boolean;
};

/**
 * What the server answers to a component that keeps it for itself. Asks at once and whenever `ask`,
 * which must keep its identity, is another one; null asks nothing. An answer that comes late, for an
 * earlier question or a component that is gone, is dropped. A row of a list asks once it is in sight:
 * many more are drawn. It asks again when the list has read its rows again.
 */
export function useAnswer<Answer>(ask: Ask<Answer> | null, { keepsEarlier = false }: Options = {}) {
  const [held, setHeld] = useState<{ ask: Ask<Answer>; answer: Answer }>();
  const [ended, setEnded] = useState<{ ask: Ask<Answer>; hasFailed: boolean } | null>(null);
  const newest = useRef(0);

  /** For what the user hasn't asked for: nothing changes before the answer, or without one. */
  const askQuietly = useCallback(async () => {
    newest.current += 1;
    const number = newest.current;
    if (!ask) return;
    const answered = await ask().then(
      (answer) => ({ ask, answer }),
      () => null,
    );
    if (number !== newest.current) return;
    if (answered) setHeld(answered);
    setEnded((current) =>
      !answered && current?.ask === ask ? current : { ask, hasFailed: !answered },
    );
  }, [ask]);

  const askAgain = useCallback(() => {
    setEnded(null);
    return askQuietly();
  }, [askQuietly]);

  const { wasInSight, lookAgain } = useRowSight();
  const languageChanges = useLanguageChanges();
  const askedIn = useRef(languageChanges);
  useEffect(() => {
    if (!wasInSight) return;
    // An answer may hold texts. Those of before stay meanwhile, with what the user has typed below them.
    const isTranslation = askedIn.current !== languageChanges;
    askedIn.current = languageChanges;
    void (isTranslation ? askQuietly() : askAgain());
    return () => {
      newest.current += 1;
    };
  }, [wasInSight, askAgain, askQuietly, languageChanges]);

  /** Takes a newer state of what was asked, unless something else is asked by now. */
  const replaceAnswer = useCallback(
    (answer: Answer) =>
      setHeld((current) => (ask && current?.ask === ask ? { ask, answer } : current)),
    [ask],
  );

  const isShown = ask !== null && held !== undefined && (keepsEarlier || held.ask === ask);
  const hasEnded = ended !== null && ended.ask === ask;
  useRereadEffect(() => {
    // Rows that the user has scrolled past ask once he is back at them.
    if (hasEnded && lookAgain()) void askQuietly();
  });
  return {
    /** Undefined until there is one. */
    answer: isShown ? held.answer : undefined,
    isAsking: ask !== null && !hasEnded,
    hasFailed: hasEnded && ended.hasFailed,
    askAgain,
    askQuietly,
    replaceAnswer,
  };
}
