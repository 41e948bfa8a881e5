import { getDocumentAsync } from 'expo-document-picker';

const OFFICE = 'application/vnd.openxmlformats-officedocument';

const MIME_TYPES = {
  allFiles: '*/*',
  audio: 'audio/*',
  csv: ['text/csv', 'text/comma-separated-values'],
  doc: 'application/msword',
  docx: `${OFFICE}.wordprocessingml.document`,
  images: 'image/*',
  pdf: 'application/pdf',
  plainText: 'text/plain',
  ppt: 'application/vnd.ms-powerpoint',
  pptx: `${OFFICE}.presentationml.presentation`,
  video: 'video/*',
  xls: 'application/vnd.ms-excel',
  xlsx: `${OFFICE}.spreadsheetml.sheet`,
  zip: 'application/zip',
};

export type DocumentTypeGroup = keyof typeof MIME_TYPES;

export type PickedFile = { uri: string; name: string; type: string; size: number };

/** Lets the user choose one document; nothing when the choice was cancelled. */
export async function pickDocument(group: DocumentTypeGroup): Promise<PickedFile | null> {
  const { assets } = await getDocumentAsync({ type: MIME_TYPES[group], base64: false });
  const document = assets?.[0];
  if (!document) return null;
  return {
    uri: document.uri,
    name: document.name,
    type: document.mimeType || 'application/octet-stream',
    size: document.size ?? 0,
  };
}
