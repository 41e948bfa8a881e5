/** What a file transfer takes of the login: address, token and cookie go to that server only. */
export type FileSession = {
  baseUrl: string | null;
  token: string | null;
  jsessionId: string | null;
};

export const getSessionCookie = ({ token, jsessionId }: FileSession): string =>
  `CSRF-TOKEN=${token}; ${jsessionId}`;
