import type { PickedDocument } from './FileUpload';

const SEPARATOR = ';base64,';

/** The file that a drawn signature, given as a data URL, is stored as. */
export function parseSignature(dataUrl: string): PickedDocument {
  const [head, base64] = dataUrl.split(SEPARATOR);
  const type = head.replace('data:', '');
  const paddingSize = base64.slice(-2).split('=').length - 1;
  return {
    fullBase64: dataUrl,
    base64,
    name: `signature.${type.split('/')[1]}`,
    type,
    dateTime: new Date().toISOString(),
    size: (base64.length * 3) / 4 - paddingSize,
  };
}
