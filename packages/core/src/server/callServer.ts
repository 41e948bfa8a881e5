import { getTokenInfo } from './getTokenInfo';
import { watchSession } from './openSession';
import {
  type RestResponse,
  SERVICE_FAILURE,
  type ServerFailure,
  type ServerReply,
  UNAUTHORIZED,
} from './RestResponse';
import { requireReply, UnreadableReply } from './requireReply';

/** What became of a call: the one place where a failure can be told from an empty answer. */
export type CallOutcome =
  | { kind: 'done'; body: RestResponse; message?: string; code?: number; total: number }
  | { kind: 'refused'; message: string; code?: number; cause: unknown }
  /** What came is no reply of the service, which has done nothing. */
  | { kind: 'unreadable'; cause: unknown }
  | { kind: 'sessionLost' }
  /** The session of the call has ended before the reply: it concerns nobody any more. */
  | { kind: 'tooLate' }
  | { kind: 'noAnswer' }
  /** The fetch function found nothing to ask for. */
  | { kind: 'notSent' };

export type FetchFunction<Data, Row = any> = (
  data: Data,
) => Promise<ServerReply<Row> | null | undefined> | null | undefined | void;

const FORBIDDEN = 403;

export function outcomeOfFailure(failure: ServerFailure | null | undefined): CallOutcome {
  if (failure instanceof UnreadableReply) return { kind: 'unreadable', cause: failure };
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

async function ask<Data>(fetchFunction: FetchFunction<Data>, data: Data): Promise<CallOutcome> {
  try {
    const reply = requireReply(await fetchFunction(data));
    if (reply == null) return { kind: 'notSent' };

    const body = reply.data || {};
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
    return outcomeOfFailure(failure as ServerFailure);
  }
}

/** Runs one server request and tells how it ended. Never rejects. */
export async function callServer<Data>(
  fetchFunction: FetchFunction<Data>,
  data: Data,
): Promise<CallOutcome> {
  const isSameSession = watchSession();
  let outcome = await ask(fetchFunction, data);
  // The page may be that of the login.
  if (outcome.kind === 'unreadable' && isSameSession() && !(await getTokenInfo()).isTokenValid) {
    outcome = { kind: 'sessionLost' };
  }
  return isSameSession() ? outcome : { kind: 'tooLate' };
}
