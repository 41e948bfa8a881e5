/** What a test can change about the server while it runs. */
export type ServerSettings = {
  /** Off: the session cookie alone is enough. */
  checkToken: boolean;
  /** "dev" makes the app show its test band. */
  applicationMode: 'prod' | 'dev';
  /** Off: the older server's answer, 404, to the request for the session information. */
  hasSessionInformation: boolean;
  /** On: a write to a line of a stock move also raises the version of the move. */
  lineWritesRaiseMove: boolean;
};

export const defaultSettings: ServerSettings = {
  checkToken: true,
  applicationMode: 'prod',
  hasSessionInformation: true,
  lineWritesRaiseMove: false,
};
