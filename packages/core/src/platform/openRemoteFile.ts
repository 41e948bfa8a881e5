import { File, Paths } from 'expo-file-system';
import { discardFile } from './discardFile';
import { PAGE_START_LENGTH, refusePage } from './refusePage';

function readStart(file: File): Uint8Array {
  const handle = file.open();
  try {
    return handle.readBytesSync(PAGE_START_LENGTH);
  } finally {
    handle.close();
  }
}

/** The system knows the type of a file by its name only where that is as plain as this one. */
function findMimeType(fileName: string): string {
  const extension = /\.\w+$/.exec(fileName)?.[0] ?? '';
  return new File(Paths.document, `file${extension}`).type || '*/*';
}

export type RemoteFile = {
  url: string;
  headers: Record<string, string>;
  fileName: string;
  /** Asked once the file is there: by then somebody else may hold the phone. */
  isWanted: () => boolean;
};

/**
 * Downloads a file into the app's documents folder and hands it to another app. Rejects when the
 * server refuses it, or when no app can open it.
 */
export async function openRemoteFile({
  url,
  headers,
  fileName,
  isWanted,
}: RemoteFile): Promise<void> {
  // Left to the library, some signs of a name make no valid address of a file: "[", for one.
  const file = new File(`${Paths.document.uri}/${encodeURIComponent(fileName)}`);
  try {
    await File.downloadFileAsync(url, file, { headers, idempotent: true });
    refusePage(readStart(file), fileName);
  } catch (failure) {
    // Neither a page nor what came before the connection broke must not pass for the file.
    discardFile(file);
    throw failure;
  }
  if (!isWanted()) return discardFile(file);
  await file.preview({ title: fileName, mimeType: findMimeType(fileName) });
}
