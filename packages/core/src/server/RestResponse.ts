/** The HTTP status of a call whose session the server doesn't know. */
export const UNAUTHORIZED = 401;

/** The body's status where the service has refused a call. */
export const SERVICE_FAILURE = -1;

/** The body of the server's replies, as far as the app reads it. */
export type RestResponse = {
  status?: number;
  data?: any;
  total?: number;
  object?: any;
  messageStatus?: string;
  codeStatus?: number;
};

export type ServerReply<Row = any> = {
  status?: number;
  statusText?: string;
  data?: RestResponse;
  /** Tells the compiler what the records are; never there. */
  readonly row?: Row;
};

export type ServerFailure = { response?: ServerReply };
