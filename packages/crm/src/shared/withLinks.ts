import { formatRequestBody } from '@yav/core';

/**
 * A record as it is written: what it refers to goes by its id. The server would take the rest, which
 * may be old by now, for a change of that other record.
 */
export const withLinks = (record: object) => formatRequestBody(record).formattedData ?? {};
