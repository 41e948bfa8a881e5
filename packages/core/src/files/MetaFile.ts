/** A file stored on the server. */
export type MetaFile = { id: number; fileName: string; createdOn?: string; [field: string]: any };

export const META_FILE_MODEL = 'com.zolvec.meta.db.MetaFile';

export const isMetaFile = (value: unknown): value is MetaFile => {
  const { id, fileName } = (value ?? {}) as Partial<MetaFile>;
  return id != null && fileName != null;
};
