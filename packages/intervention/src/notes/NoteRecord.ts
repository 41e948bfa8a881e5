import type { ServerRecord } from '@yav/core';

/** Something to know about a customer: a text, or a file. */
export type NoteRecord = {
  id: number;
  version?: number;
  /** Whether it is a file that such notes hold. */
  type?: (ServerRecord & { attachedFile?: boolean | null }) | null;
  /** The customer. */
  partner?: ServerRecord | null;
  metaFile?: { id: number; fileName: string } | null;
  description?: string | null;
  createdOn?: string | null;
  updatedOn?: string | null;
  createdBy?: ServerRecord | null;
  updatedBy?: ServerRecord | null;
};
