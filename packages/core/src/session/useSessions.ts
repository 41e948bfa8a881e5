import { useMemo, useSyncExternalStore } from 'react';
import type { Session } from './Session';
import { sessionStorage } from './sessionStorage';

// Read anew each time: as a text, unchanged sessions are the same.
const getStoredText = () => JSON.stringify(sessionStorage.getSessionList());

export function useSessions() {
  const stored = useSyncExternalStore(sessionStorage.register, getStoredText);

  return useMemo(() => {
    const sessionList: Session[] = JSON.parse(stored);
    return {
      sessionList,
      sessionDefault: sessionList.find(({ isDefault }) => isDefault === true) ?? null,
    };
  }, [stored]);
}
