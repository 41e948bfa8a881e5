import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { nothingToAsk } from '../server/nothingToAsk';
import { createStandardFetch, type StandardFetchOptions } from '../server/RequestBuilder';
import type { ServerReply } from '../server/RestResponse';
import type { TextKey } from '../translations/TextTable';
import type { ServerRecord } from '../values/records';
import { createServerAction, type ServerAction } from './createServerAction';

type FetchRow<IdName> = Omit<StandardFetchOptions, 'id'> & {
  /** The argument that takes the record's id. */
  idName: IdName;
  /** Names the operation in the toast of a failure. */
  action: TextKey;
};

/** Whoever names the type of the record leaves the compiler without the name of the id. */
type Flag<IdName extends string> = string extends IdName ? boolean : never;

type Asked<IdName extends string> = { [Name in IdName]?: number | null | Flag<IdName> } & {
  /** The record has just been changed: it comes first in the list that shows it. */
  isWritten?: boolean;
};

export type ReadById = (
  id: number,
  isWritten?: boolean,
) => ThunkAction<unknown, unknown, unknown, UnknownAction>;

/**
 * The store action that reads one record, as a row. Without an id it is an empty success. `request`
 * is the fetch itself, for those who want the reply only; `byId` is for those who read records of
 * several kinds.
 */
export function createRecordFetch<Row = ServerRecord, const IdName extends string = string>(
  type: string,
  { action, idName, ...row }: FetchRow<IdName>,
) {
  const request = (asked: Asked<IdName>): Promise<ServerReply<Row>> | null => {
    const id = asked[idName];
    return id == null
      ? nothingToAsk()
      : createStandardFetch<Row>({ provider: 'model', ...row, id: id as number });
  };
  const run: ServerAction<Asked<IdName>, Row> = createServerAction<Asked<IdName>, Row>(type, {
    fetchFunction: request,
    action,
    responseOptions: { isArrayResponse: false },
  });
  const byId: ReadById = (id, isWritten = false) =>
    (run as (asked: object) => ReturnType<ReadById>)({ [idName]: id, isWritten });
  return Object.assign(run, { request, idName, byId });
}
