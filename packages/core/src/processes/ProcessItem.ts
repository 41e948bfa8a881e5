export enum ProcessStatus {
  InProgress = 0,
  Success = 1,
  Failed = 2,
}

/** What a caller gives to start a background process. */
export type ProcessFields<Result = unknown> = {
  name: string;
  /** A press on the toast at the end does nothing. */
  disabled?: boolean;
  process: () => Promise<Result>;
  onSuccess?: (response: Result) => unknown;
  onError?: (failure: unknown) => unknown;
};

/** Processes that an earlier run of the app started have lost their functions. */
export type ProcessItem = Partial<ProcessFields> & {
  key: string;
  name: string;
  loading: boolean;
  /** The user asked to be told at the end. */
  notifyMe: boolean;
  response: unknown;
  status: ProcessStatus | null;
  /** The end handler has run. */
  executed: boolean;
  startedDate: string | null;
  endDate: string | null;
};
