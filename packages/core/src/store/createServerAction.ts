import {
  type AsyncThunk,
  type AsyncThunkPayloadCreator,
  createAsyncThunk,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';
import type { CallOutcome, FetchFunction } from '../server/callServer';
import { type ApiCallOptions, type ResponseOptions, runServerCall } from '../server/handlerApiCall';
import { watchPatience } from '../server/writesUnderWay';
import type { TextKey } from '../translations/TextTable';
import { runSafely } from '../values/failures';
import { noteArrival } from './arrivals';

export type ServerActionMeta = { outcome: CallOutcome['kind'] };

type ServerActionConfig = { fulfilledMeta: ServerActionMeta };

/** What an operation's follow-up works with. */
export type FollowUpContext = {
  dispatch: ThunkDispatch<any, unknown, UnknownAction>;
  getState: () => any;
  result: any;
};

/** Somebody else has changed the record, or the write has, whose answer was lost. */
const LEAVING_OLD_VERSIONS: unknown[] = ['refused', 'noAnswer'];

type FollowUp<Data> = (data: Data, context: FollowUpContext) => unknown;

/** Waits for reads that follow a call, but not for as long as a lost one takes. */
async function waitForReads(reads: Promise<void>): Promise<void> {
  let stopWatching = () => {};
  const patience = new Promise<void>((resolve) => {
    stopWatching = watchPatience((isOver) => isOver && resolve());
  });
  await Promise.race([reads, patience]);
  stopWatching();
}

type ServerActionOptions<Data> = Omit<
  ApiCallOptions<Data>,
  'data' | 'getState' | 'action' | 'responseOptions'
> & {
  /** Names the operation to the user. */
  action: TextKey | ((data: Data) => TextKey);
  responseOptions?: ResponseOptions | ((data: Data) => ResponseOptions);
  /**
   * Runs after success, before the action completes: for what is still to be written. The others below only
   * read, and are not waited for as long as a lost answer takes.
   */
  afterSuccess?: FollowUp<Data>;
  /**
   * Runs after the server has refused, or not answered. A write reads here the record again: it may
   * have met a newer one, or made one, and would be refused for its old version for ever.
   */
  afterRefusal?: FollowUp<Data>;
  /** Runs whatever became of the call, unless its session has ended. */
  afterCall?: FollowUp<Data>;
  /**
   * Runs last, as `afterCall` does, and dispatches a read: the action completes with the record that
   * this gives, or with nothing if it doesn't come in time. Its outcome stays that of the call.
   */
  readAfter?: FollowUp<Data>;
};

/** What an operation that answers such records results in. */
type ResultFor<Row, Options> = Options extends
  | { resturnTotalWithData: true }
  | { returnResponseMessage: true }
  ? { total: number; data: RecordsFor<Row, Options>; message?: string; code?: number }
  : Options extends { returnTotal: true }
    ? number
    : RecordsFor<Row, Options>;

type RecordsFor<Row, Options> = Options extends { isArrayResponse: false }
  ? Row
  : Options extends ResponseOptions
    ? Row[]
    : Row;

export type ServerAction<Data, Result> = AsyncThunk<Result, Data, ServerActionConfig>;

/**
 * An asynchronous store action that runs one server operation. It always fulfils, with the
 * operation's result; its `meta.outcome` tells a success from a failure (see `isDone`). What the
 * result is follows from the records that the fetch function answers and from the response options.
 */
export function createServerAction<Data, Row, const Options extends ResponseOptions | undefined>(
  type: string,
  options: ServerActionOptions<Data> & {
    fetchFunction: FetchFunction<Data, Row>;
    responseOptions?: Options;
  },
): ServerAction<unknown extends Data ? void : Data, ResultFor<Row, Options>>;
export function createServerAction<Data = void, Result = any>(
  type: string,
  options: ServerActionOptions<Data>,
): ServerAction<Data, Result>;
export function createServerAction<Data = void, Result = any>(
  type: string,
  {
    afterSuccess,
    afterRefusal,
    afterCall,
    readAfter,
    action,
    responseOptions,
    ...options
  }: ServerActionOptions<Data>,
): ServerAction<Data, Result> {
  const run = async (data: Data, api: any) => {
    const { outcome, result } = await runServerCall({
      ...options,
      action: typeof action === 'function' ? action(data) : action,
      responseOptions:
        typeof responseOptions === 'function' ? responseOptions(data) : responseOptions,
      data,
      getState: api.getState,
    });
    // A follow-up would go out with the session of the next user.
    if (outcome === 'sessionLost' || outcome === 'tooLate') {
      return api.fulfillWithValue(undefined, { outcome });
    }
    noteArrival(result);
    const context = { dispatch: api.dispatch, getState: api.getState, result };
    // What follows a write must not make it look unsaved.
    if (outcome === 'done') await runSafely(() => afterSuccess?.(data, context));
    // Most actions are reads themselves.
    if (!afterRefusal && !afterCall && !readAfter) return api.fulfillWithValue(result, { outcome });

    let read: unknown;
    const readAll = async () => {
      if (LEAVING_OLD_VERSIONS.includes(outcome)) {
        await runSafely(() => afterRefusal?.(data, context));
      }
      await runSafely(() => afterCall?.(data, context));
      await runSafely(async () => {
        read = await readAfter?.(data, context);
      });
    };
    await waitForReads(readAll());
    if (!readAfter) return api.fulfillWithValue(result, { outcome });
    return api.fulfillWithValue((read as { payload?: Result } | undefined)?.payload, { outcome });
  };
  return createAsyncThunk(
    type,
    run as AsyncThunkPayloadCreator<Result, Data, ServerActionConfig>,
  ) as unknown as ServerAction<Data, Result>;
}

const outcomeOf = (completed: unknown) =>
  (completed as { meta?: Partial<ServerActionMeta> } | null | undefined)?.meta?.outcome;

/** True when the dispatched server action succeeded, whatever its result. */
export const isDone = (completed: unknown): boolean => outcomeOf(completed) === 'done';

/** True when the server has answered the dispatched action with a no. */
export const isRefused = (completed: unknown): boolean => outcomeOf(completed) === 'refused';

/** Whether a record may have another version by now than the one that the dispatched action sent. */
export const mayBeOutdated = (completed: unknown): boolean =>
  LEAVING_OLD_VERSIONS.includes(outcomeOf(completed));

/** True when the dispatched server action met a failure; other actions never do. */
export function hasFailed(completed: unknown): boolean {
  const outcome = outcomeOf(completed);
  return outcome !== undefined && outcome !== 'done';
}
