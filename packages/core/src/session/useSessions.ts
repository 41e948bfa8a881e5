import { useEffect, useState } from 'react';
import { type StoredSessions, sessionStorage } from './sessionStorage';

export function useSessions() {
  const [sessions, setSessions] = useState<StoredSessions>(() => ({
    sessionList: sessionStorage.getSessionList(),
    defaultSession: sessionStorage.getDefaultSession(),
  }));

  useEffect(() => sessionStorage.register(setSessions), []);

  return { sessionList: sessions.sessionList, sessionDefault: sessions.defaultSession };
}
