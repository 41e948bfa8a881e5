import {
  type createRecordFetch,
  createServerAction,
  type ServerReply,
  type TextKey,
} from '@yav/core';
import type { PartnerRecord } from './PartnerRecord';

type PartnerUpdate<Data, IdName extends string> = {
  fetchFunction: (data: Data) => Promise<ServerReply | null | undefined>;
  /** Names the operation in the toast of a failure. */
  action: TextKey;
  getId: (data: Data) => number;
  /** Reads the partner anew once the server has answered. */
  fetchRecord: ReturnType<typeof createRecordFetch<PartnerRecord, IdName>>;
};

export const createPartnerUpdate = <Data, IdName extends string>(
  type: string,
  { fetchFunction, action, getId, fetchRecord }: PartnerUpdate<Data, IdName>,
) =>
  createServerAction<Data, PartnerRecord | undefined>(type, {
    fetchFunction,
    action,
    isWrite: true,
    responseOptions: { isArrayResponse: false },
    readAfter: (_, { dispatch, result: partner }) =>
      partner && dispatch(fetchRecord.byId(partner.id, true)),
    // Somebody else may have changed it: a next try needs the newer version. None has to wait for it.
    afterRefusal: (data, { dispatch }) => {
      dispatch(fetchRecord.byId(getId(data)));
    },
  });
