import { File } from 'expo-file-system';

export type FileContent = { base64: string; size: number };

/** Content of a file on the phone, such as a photo or a picked document. */
export async function readFile(uri: string): Promise<FileContent> {
  const file = new File(uri);
  return { base64: await file.base64(), size: file.size };
}
