/*
 * Describes a file's record on the server and recognises one by its id and file name.
 */
import type { ServerRecord } from '../values/records';

/** A file stored on the server. */
export type MetaFile = ServerRecord & { fileName: string; createdOn?: string };

export const META_FILE_MODEL = 'com.zolvec.meta.db.MetaFile';

export const isMetaFile = (value: unknown): value is MetaFile => {
  // Null and undefined become an empty object here, so the destructuring can't throw.
  const { id, fileName } = (value ?? {}) as Partial<MetaFile>;
  return id != null && fileName != null;
};
