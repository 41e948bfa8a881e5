import { File, Paths, UploadType } from 'expo-file-system';
import { discardFile } from './discardFile';

export type FileRequest = { url: string; headers: Record<string, string>; base64: string };

export type FileReply = { status: number; body: string };

let sentCount = 0;

/** Posts the decoded bytes of a base64 text. The system sends from a file, not from memory. */
export async function sendFile({ url, headers, base64 }: FileRequest): Promise<FileReply> {
  const file = new File(Paths.cache, `upload-${Date.now()}-${sentCount++}`);
  try {
    await file.write(base64, { encoding: 'base64' });
    return await file.upload(url, {
      headers,
      uploadType: UploadType.BINARY_CONTENT,
      mimeType: headers['Content-Type'],
      sessionType: 'foreground',
    });
  } finally {
    discardFile(file);
  }
}
