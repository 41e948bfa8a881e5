/** A server that the user connects to. The password is typed at each connection. */
export type Session = {
  id?: string;
  name?: string | null;
  url?: string | null;
  username?: string | null;
  isDefault?: boolean;
};
