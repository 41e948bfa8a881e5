/*
 * Asks the server for the attachments of one record, either to count them or to list them with
 * their details.
 */
import { fetchFileDetails } from '../files/fetchFileDetails';
import { httpApiProvider } from '../server/HttpApiProvider';
import type { RecordReference } from '../server/RecordReference';

/**
 * Folders don't count; COALESCE makes a missing isDirectory count as a file. Only ids are
 * requested, as the number is what matters.
 */
export const countAttachments = ({ model, modelId }: RecordReference) =>
  httpApiProvider.post({
    url: '/ws/rest/com.zolvec.dms.db.DMSFile/search',
    data: {
      data: {
        _domain:
          'self.relatedModel = :name AND self.relatedId = :id AND COALESCE(self.isDirectory, FALSE) = FALSE',
        _domainContext: { name: model, id: modelId },
      },
      fields: ['id'],
    },
  });

export async function fetchAttachedFiles({ model, modelId }: RecordReference) {
  const reply = await httpApiProvider.get({ url: `/ws/dms/attachments/${model}/${modelId}` });
  const listFiles = reply?.data?.data;
  // A reply without an array goes back as it came, instead of being passed on as a list of files.
  return Array.isArray(listFiles) ? fetchFileDetails({ listFiles, isMetaFile: false }) : reply;
}
