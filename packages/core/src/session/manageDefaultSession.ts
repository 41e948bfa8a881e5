import type { Session } from './Session';

/** A session saved as default is the only one. */
export const manageDefaultSession = (sessionList: Session[], session: Session): Session[] =>
  session.isDefault
    ? sessionList.map((other) => ({ ...other, isDefault: other.id === session.id }))
    : sessionList;
