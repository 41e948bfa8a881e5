import type { PickedFile } from '../platform/pickDocument';
import { readTemporaryFile } from '../platform/readTemporaryFile';
import type { FileSession } from './FileSession';
import { getDataUrl } from './getDataUrl';
import type { MetaFile } from './MetaFile';
import { uploadBase64 } from './uploadBase64';

/** Uploads a picked file, or only gives its content as a data URL. */
export async function uploadFile(
  file: PickedFile | null | undefined,
  { returnBase64String, ...session }: FileSession & { returnBase64String?: boolean },
): Promise<MetaFile | string | undefined> {
  if (!file) return undefined;

  // The picker doesn't always know the size.
  const { base64, size } = await readTemporaryFile(file.uri);
  return returnBase64String
    ? getDataUrl({ type: file.type, base64 })
    : uploadBase64({ ...file, base64, size }, session);
}
