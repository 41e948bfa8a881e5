import { type Storage, storage } from '../storage/storage';
import { isPlainObject } from '../values/records';
import { Subscribers } from '../values/Subscribers';
import { manageDefaultSession } from './manageDefaultSession';
import { isOldSession, migrateOldSessionToNewSystem } from './migrateOldSessionToNewSystem';
import type { Session } from './Session';

const SESSIONS_KEY = 'ConnectionSessions';

type StoredSessions = { sessionList: Session[]; defaultSession: Session | null };

/** The phone's storage is the only copy: each operation reads it anew and writes at once. */
class SessionStorage {
  private readonly subscribers = new Subscribers<StoredSessions>();

  constructor(private readonly localStorage: Storage) {}

  init(isDemoSession?: boolean, demoSession?: Session) {
    if (isDemoSession && !this.localStorage.contains(SESSIONS_KEY)) {
      this.registerSession({ session: demoSession });
    }
  }

  register = (callback: (sessions: StoredSessions) => void) => this.subscribers.add(callback);

  updateState() {
    this.subscribers.notify({
      sessionList: this.getSessionList(),
      defaultSession: this.getDefaultSession(),
    });
  }

  getSessionList(): Session[] {
    const stored = this.localStorage.getItem(SESSIONS_KEY);
    const sessions: Session[] = Array.isArray(stored) ? stored.filter(isPlainObject) : [];
    if (!sessions.some(isOldSession)) return sessions;

    const migrated = migrateOldSessionToNewSystem(sessions);
    this.localStorage.setItem(SESSIONS_KEY, migrated);
    return migrated;
  }

  getDefaultSession(): Session | null {
    return this.getSessionList().find(({ isDefault }) => isDefault === true) ?? null;
  }

  saveSession(session: Session, sessionList: Session[] = []) {
    const saved = { ...session, id: session.id || `session-${Date.now()}` };
    const isKnown = sessionList.some(({ id }) => id === saved.id);
    const updated = isKnown
      ? sessionList.map((other) => (other.id === saved.id ? { ...other, ...saved } : other))
      : [...sessionList, saved];
    this.localStorage.setItem(SESSIONS_KEY, manageDefaultSession(updated, saved));
  }

  /** For the single-server login, which knows one session and shows no list. */
  saveHiddenSession(session?: Session) {
    if (session) this.saveSession(session, []);
  }

  registerSession({ session }: { session?: Session }) {
    if (!session) return;
    this.saveSession(session, this.getSessionList());
    this.updateState();
  }

  removeSession({ sessionId }: { sessionId?: string }) {
    const sessionList = this.getSessionList();
    if (sessionList.length === 0) return;

    const index = sessionList.findIndex(({ id }) => id === sessionId);
    this.localStorage.setItem(
      SESSIONS_KEY,
      sessionList.filter((_, position) => position !== index),
    );
    this.updateState();
  }
}

export const sessionStorage = new SessionStorage(storage);
