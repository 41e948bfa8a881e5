import {
  type AsyncThunk,
  type AsyncThunkPayloadCreator,
  createAsyncThunk,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';
import type { CallOutcome } from '../server/callServer';
import { type ApiCallOptions, type ResponseOptions, runServerCall } from '../server/handlerApiCall';
import { runSafely } from '../values/failures';

export type ServerActionMeta = { outcome: CallOutcome['kind'] };

type ServerActionConfig = { fulfilledMeta: ServerActionMeta };

type FollowUp<Data> = (
  data: Data,
  api: { dispatch: ThunkDispatch<any, unknown, UnknownAction>; getState: () => any; result: any },
) => unknown;

type ServerActionOptions<Data> = Omit<
  ApiCallOptions<Data>,
  'data' | 'getState' | 'responseOptions'
> & {
  responseOptions?: ResponseOptions | ((data: Data) => ResponseOptions);
  /**
   * Runs after success, before the action completes: a write dispatches here the read that shows
   * its effect, so that this read takes its place among the other reads of the same record.
   */
  afterSuccess?: FollowUp<Data>;
  /**
   * Runs after the server has refused. A write reads here the record again: it may have met a newer
   * one, and would be refused for its old version for ever.
   */
  afterRefusal?: FollowUp<Data>;
  /** Runs whatever became of the call. */
  afterCall?: FollowUp<Data>;
};

/**
 * An asynchronous store action that runs one server operation. It always fulfils, with the
 * operation's result; its `meta.outcome` tells a success from a failure (see `isDone`).
 */
export function createServerAction<Data = void, Result = any>(
  type: string,
  { afterSuccess, afterRefusal, afterCall, responseOptions, ...options }: ServerActionOptions<Data>,
): AsyncThunk<Result, Data, ServerActionConfig> {
  const run = async (data: Data, api: any) => {
    const { outcome, result } = await runServerCall({
      ...options,
      responseOptions:
        typeof responseOptions === 'function' ? responseOptions(data) : responseOptions,
      data,
      getState: api.getState,
    });
    const context = { dispatch: api.dispatch, getState: api.getState, result };
    // What follows a write must not make it look unsaved.
    if (outcome === 'done') await runSafely(() => afterSuccess?.(data, context));
    if (outcome === 'refused') await runSafely(() => afterRefusal?.(data, context));
    await runSafely(() => afterCall?.(data, context));
    return api.fulfillWithValue(result, { outcome });
  };
  return createAsyncThunk(
    type,
    run as AsyncThunkPayloadCreator<Result, Data, ServerActionConfig>,
  ) as unknown as AsyncThunk<Result, Data, ServerActionConfig>;
}

const outcomeOf = (completed: unknown) =>
  (completed as { meta?: Partial<ServerActionMeta> } | null | undefined)?.meta?.outcome;

/** True when the dispatched server action succeeded, whatever its result. */
export const isDone = (completed: unknown): boolean => outcomeOf(completed) === 'done';

/** True when the server has answered the dispatched action with a no. */
export const isRefused = (completed: unknown): boolean => outcomeOf(completed) === 'refused';

/** True when the dispatched server action met a failure; other actions never do. */
export function hasFailed(completed: unknown): boolean {
  const outcome = outcomeOf(completed);
  return outcome !== undefined && outcome !== 'done';
}
