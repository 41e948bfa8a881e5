import type { Session } from './Session';

/** Earlier versions of the app stored a session's name as its id. */
type OldSession = { id?: string; url?: string; username?: string; isActive?: boolean };

export const isOldSession = (session: Session | OldSession): session is OldSession =>
  (session as Session).name == null;

export function migrateOldSessionToNewSystem(sessionList: (Session | OldSession)[]): Session[] {
  return sessionList.map((session, index) =>
    isOldSession(session)
      ? {
          id: `session-${Date.now()}-${index}`,
          // Always a text: without a name it would be migrated at every read, with a new id each time.
          name: session.id ?? session.url ?? '',
          url: session.url,
          username: session.username,
          isDefault: session.isActive,
        }
      : session,
  );
}
