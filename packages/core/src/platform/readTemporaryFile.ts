import { File } from 'expo-file-system';
import { discardFile } from './discardFile';

export type FileContent = { base64: string; size: number };

/**
 * Content of a file that the phone made for the app alone: a photo, or the copy of a picked
 * document. It is read once and then deleted, since each takes some megabytes.
 */
export async function readTemporaryFile(uri: string): Promise<FileContent> {
  const file = new File(uri);
  try {
    return { base64: await file.base64(), size: file.size };
  } finally {
    discardFile(file);
  }
}
