import { useMemo, useRef } from 'react';
import { useTranslator } from '../translations/useTranslator';
import { deleteMetaFile } from './deleteMetaFile';
import { isMetaFile, type MetaFile } from './MetaFile';
import { openFileInExternalApp } from './openFileInExternalApp';
import { useFileSession } from './useFileSession';

/** What file fields do with a file that the server already has. */
export function useStoredFileActions() {
  const session = useFileSession();
  const translator = useTranslator();
  const uploadedIds = useRef(new Set<number>());
  return useMemo(
    () => ({
      openFile: ({ fileName, id }: MetaFile) =>
        openFileInExternalApp({ fileName, id, isMetaFile: true }, session, translator),
      noteUpload: (file: unknown) => {
        if (isMetaFile(file)) uploadedIds.current.add(file.id);
      },
      /**
       * Deletes a file that this field has uploaded itself. Any other one belongs to the record, which
       * keeps it until the form is saved, and for good if it never is. A file that can't be deleted
       * stays on the server; the field goes on without it.
       */
      removeFile: async ({ id }: { id: number }) => {
        if (!uploadedIds.current.delete(id)) return;
        try {
          await deleteMetaFile(id);
        } catch (failure) {
          console.error('Could not delete the file:', failure);
        }
      },
    }),
    [session, translator],
  );
}
