import { useMemo } from 'react';
import { useTranslator } from '../translations/useTranslator';
import { deleteMetaFile } from './deleteMetaFile';
import type { MetaFile } from './MetaFile';
import { openFileInExternalApp } from './openFileInExternalApp';
import { useFileSession } from './useFileSession';

/** What file fields do with a file that the server already has. */
export function useStoredFileActions() {
  const session = useFileSession();
  const translator = useTranslator();
  return useMemo(
    () => ({
      openFile: ({ fileName, id }: MetaFile) =>
        openFileInExternalApp({ fileName, id, isMetaFile: true }, session, translator),
      /** A file that can't be deleted stays on the server; the field goes on without it. */
      removeFile: async ({ id }: { id: number }) => {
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
