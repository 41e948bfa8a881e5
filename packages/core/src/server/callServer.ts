import type { RestResponse, ServerFailure, ServerReply } from './RestResponse';
import { watchSession } from './sessionInterceptors';

/** What became of a call: the one place where a failure can be told from an empty answer. */
export type CallOutcome =
  | { kind: 'done'; body: RestResponse; message?: string; code?: number; total: number }
  | { kind: 'refused'; message: string; code?: number; cause: unknown }
  | { kind: 'sessionLost' }
  | { kind: 'noAnswer' }
  /** The fetch function found nothing to ask for. */
  | { kind: 'notSent' };

export type FetchFunction<Data> = (
  data: Data,
) => Promise<ServerReply | null | undefined> | null | undefined | void;

const SERVICE_FAILURE = -1;
const FORBIDDEN = 403;
const UNAUTHORIZED = 401;

export function outcomeOfFailure(failure: ServerFailure | null | undefined): CallOutcome {
  const response = failure?.response;
  if (!response) return { kind: 'noAnswer' };

  const code = response.data?.codeStatus ?? response.status;
  if (code === UNAUTHORIZED) return { kind: 'sessionLost' };
  return {
    kind: 'refused',
    message: response.data?.messageStatus ?? response.statusText ?? '',
    code,
    cause: response.data || failure,
  };
}

/** Runs one server request and tells how it ended. Never rejects. */
export async function callServer<Data>(
  fetchFunction: FetchFunction<Data>,
  data: Data,
): Promise<CallOutcome> {
  const isSameSession = watchSession();
  try {
    const reply = await fetchFunction(data);
    if (reply == null) return { kind: 'notSent' };

    const body = reply.data ?? {};
    if (body.status === SERVICE_FAILURE) {
      const { title, message } = body.data ?? {};
      const statusText = [title, message].filter(Boolean).join(': ');
      return outcomeOfFailure({ response: { status: FORBIDDEN, statusText } });
    }
    return {
      kind: 'done',
      body,
      message: body.messageStatus,
      code: body.codeStatus ?? reply.status,
      total: body.total ?? 0,
    };
  } catch (failure) {
    const outcome = outcomeOfFailure(failure as ServerFailure);
    // A slow reply to the last user tells nothing about the session of the next.
    return outcome.kind === 'sessionLost' && !isSameSession() ? { kind: 'noAnswer' } : outcome;
  }
}
