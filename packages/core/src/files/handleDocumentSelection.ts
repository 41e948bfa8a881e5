import { type DocumentTypeGroup, pickDocument } from '../platform/pickDocument';
import { readTemporaryFile } from '../platform/readTemporaryFile';
import type { PickedDocument } from './FileUpload';
import { getDataUrl } from './getDataUrl';
import { reportUploadFailure } from './reportUploadFailure';

/** Lets the user pick a document; the callback is called only when one was picked and read. */
export async function handleDocumentSelection(
  callback: (document: PickedDocument) => unknown,
  type: DocumentTypeGroup = 'allFiles',
): Promise<void> {
  let isPicked = false;
  try {
    const picked = await pickDocument(type);
    if (!picked) return;

    isPicked = true;
    const { base64, size } = await readTemporaryFile(picked.uri);
    callback({
      name: picked.name,
      dateTime: new Date().toISOString(),
      type: picked.type,
      size,
      base64,
      fullBase64: getDataUrl({ type: picked.type, base64 }),
    });
  } catch (failure) {
    console.warn('Document picking error:', failure);
    // Whoever has chosen a document takes it for sent.
    if (isPicked) reportUploadFailure(failure);
  }
}
