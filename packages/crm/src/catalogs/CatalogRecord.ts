import type { ServerRecord } from '@yav/core';

export type CatalogRecord = {
  id: number;
  version?: number;
  name?: string | null;
  description?: string | null;
  catalogType?: ServerRecord | null;
  /** The stored file, with its `fileName`. */
  pdfFile?: ServerRecord | null;
};

export type NewCatalog = Omit<CatalogRecord, 'id' | 'version'> & {
  /** A picture as base64 text. */
  image?: string | null;
};
