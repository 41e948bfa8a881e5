/*
 * Turns a list of files into a single search for their ids and returns the reply. The flag
 * isMetaFile chooses which of two models is searched.
 */
import { nothingToAsk } from '../server/nothingToAsk';
import { createStandardSearch } from '../server/RequestBuilder';
import type { ServerReply } from '../server/RestResponse';
import { META_FILE_MODEL } from './MetaFile';

export type FileDetailsRequest = {
  listFiles?: { id?: number | null }[] | null;
  isMetaFile?: boolean;
};

/** Searches the given files. Without any, nothing is asked: no criteria would mean all files. */
export async function fetchFileDetails({
  listFiles,
  isMetaFile,
}: FileDetailsRequest): Promise<ServerReply | null> {
  // Entries that are null or have no id vanish, because flatMap flattens the empty array to
  // nothing: [{ id: 4 }, { id: null }] gives [4]. An id of 0 is kept.
  const ids = Array.isArray(listFiles) ? listFiles.flatMap((file) => file?.id ?? []) : [];
  if (ids.length === 0) return nothingToAsk();

  return createStandardSearch({
    model: isMetaFile ? META_FILE_MODEL : 'com.zolvec.dms.db.DMSFile',
    criteria: [
      {
        operator: 'or',
        criteria: ids.map((id) => ({ fieldName: 'id', operator: '=', value: id })),
      },
    ],
    fieldKey: 'core_metaFile',
    numberElementsByPage: null,
    page: 0,
  });
}
