import {
  type AsyncThunk,
  type AsyncThunkPayloadCreator,
  createAsyncThunk,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';
import type { CallOutcome, FetchFunction } from '../server/callServer';
import { type ApiCallOptions, type ResponseOptions, runServerCall } from '../server/handlerApiCall';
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

type ServerActionOptions<Data> = Omit<
  ApiCallOptions<Data>,
  'data' | 'getState' | 'action' | 'responseOptions'
> & {
  /** Names the operation to the user. */
  action: TextKey | ((data: Data) => TextKey);
  responseOptions?: ResponseOptions | ((data: Data) => ResponseOptions);
  /**
   * Runs after success, before the action completes: a write dispatches here the read that shows
   * its effect, so that this read takes its place among the other reads of the same record.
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
   * this gives. Its outcome stays that of the call.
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
    if (LEAVING_OLD_VERSIONS.includes(outcome)) {
      await runSafely(() => afterRefusal?.(data, context));
    }
    await runSafely(() => afterCall?.(data, context));
    if (!readAfter) return api.fulfillWithValue(result, { outcome });

    let read: unknown;
    await runSafely(async () => {
      read = await readAfter(data, context);
    });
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
