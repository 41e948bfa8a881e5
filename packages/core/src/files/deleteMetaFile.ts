/*
 * Deletes one file record by its id, for example at ws/rest/com.zolvec.meta.db.MetaFile/9.
 */
import { httpApiProvider } from '../server/HttpApiProvider';
import { META_FILE_MODEL } from './MetaFile';

export const deleteMetaFile = (id: number) =>
  httpApiProvider.delete({ url: `ws/rest/${META_FILE_MODEL}/${id}` });
