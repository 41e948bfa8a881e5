import type { ServerReply } from './RestResponse';

export function getFirstData(data: unknown): any {
  return Array.isArray(data) ? data[0] : null;
}

/** The records of a reply; some services answer one `object` in place of a list. */
export function getApiResponseData(
  reply: ServerReply | null | undefined,
  { isArrayResponse = true }: { isArrayResponse?: boolean } = {},
): any {
  const body = reply?.data;
  if (body?.object != null) return body.object;
  if (!isArrayResponse) return getFirstData(body?.data);
  return Array.isArray(body?.data) ? body.data : [];
}
