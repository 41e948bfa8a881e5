import { failureToJson } from '../values/failures';
import { httpApiProvider } from './HttpApiProvider';
import { RouterProvider } from './RouterProvider';

type Trace = { message: string; cause: unknown; userId?: number | null };

/** What the server's trace service takes of a failure in the app. */
export const createTraceRecord = ({ message, cause, userId }: Trace) => ({
  origin: 'mobile app',
  typeSelect: 0,
  categorySelect: 4,
  date: new Date(),
  exception: message,
  message,
  cause: failureToJson(cause),
  internalUser: userId == null ? {} : { id: userId },
});

export async function traceError(trace: Trace) {
  const url = await RouterProvider.get('TraceBack');
  return url && httpApiProvider.put({ url, data: { data: createTraceRecord(trace) } });
}
