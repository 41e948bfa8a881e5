import { useCallback, useEffect, useRef, useState } from 'react';
import type { Session } from './Session';
import { SESSION_MODES, type SessionInputValues, type SessionMode } from './sessionModes';

/**
 * The values of the session form. They go back to the given session when its contents change and
 * after a failed login, but never while the user is typing.
 */
export function useSessionValues(
  session: SessionInputValues | null | undefined,
  mode: SessionMode,
  loading: boolean,
) {
  const [values, setValues] = useState<SessionInputValues>(() => ({ ...session }));
  const given = useRef(session);
  given.current = session;
  const contents = JSON.stringify(session);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what counts is the contents, not the record.
  useEffect(() => {
    if (given.current && !loading && mode !== 'creation') setValues({ ...given.current });
  }, [contents, loading, mode]);

  const change = useCallback(
    (changes: SessionInputValues) => {
      const { editable } = SESSION_MODES[mode];
      const allowed = Object.entries(changes).filter(([name]) =>
        editable.includes(name as keyof SessionInputValues),
      );
      setValues((current) => ({ ...current, ...Object.fromEntries(allowed) }));
    },
    [mode],
  );

  return { values, change };
}

export const isNameTaken = (values: Session, sessionList?: Session[] | null) =>
  Boolean(sessionList?.some(({ id, name }) => name === values.name && id !== values.id));
