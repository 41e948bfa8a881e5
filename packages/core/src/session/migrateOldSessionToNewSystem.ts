import type { Session } from './Session';

/** Earlier versions of the app stored a session's name as its id. */
type OldSession = { id: string; url?: string; username?: string; isActive?: boolean };

export const isOldSession = (session: Session | OldSession): session is OldSession =>
  (session as Session).name == null;

export function migrateOldSessionToNewSystem(sessionList: (Session | OldSession)[]): Session[] {
  return sessionList.map((session, index) =>
    isOldSession(session)
      ? {
          id: `session-${Date.now()}-${index}`,
          name: session.id,
          url: session.url,
          username: session.username,
          isDefault: session.isActive,
        }
      : session,
  );
}
