import type { FileUpload } from './FileUpload';

export const getDataUrl = ({ type, base64 }: Pick<FileUpload, 'type' | 'base64'>) =>
  `data:${type};base64,${base64}`;
