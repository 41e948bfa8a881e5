import { useState, useSyncExternalStore } from 'react';
import { useFieldWork } from '../store/useFieldWork';
import { useUnsavedEntry } from '../store/useUnsavedEntry';
import { FileSender } from './FileSender';
import type { FileUpload } from './FileUpload';
import type { MetaFile } from './MetaFile';
import { useFileSession } from './useFileSession';

/**
 * For a field that sends the file that it was given. It keeps the file until the server has it, and a
 * save of the form waits for that.
 */
export function useFileSending() {
  const session = useFileSession();
  const [sender] = useState(() => new FileSender());
  const [unsent] = useSyncExternalStore(sender.subscribe, sender.getFiles);

  const finish = async () =>
    (await sender.finish()) ? undefined : ({ message: 'Base_FileNotSent' } as const);
  useFieldWork(unsent && finish);
  // Without a form around it, nobody else would ask. Asked of the sender: while its menu rests, the
  // field doesn't hear that the file has arrived.
  useUnsavedEntry(() => sender.getFiles().length > 0);

  return {
    unsent,
    /** Another file takes the place of one that hasn't got through. */
    send: (file: FileUpload, onStored: (stored: MetaFile) => void) => {
      for (const earlier of sender.getFiles()) sender.drop(earlier.file);
      sender.send(file, {
        session,
        attach: async (stored) => {
          onStored(stored);
          return true;
        },
      });
    },
    /** For a save that waits already when the file is given. */
    finish,
    sendAgain: () => unsent && sender.sendAgain(unsent.file),
    drop: () => unsent && sender.drop(unsent.file),
  };
}
