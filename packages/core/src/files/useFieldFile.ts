import { useEffect, useMemo, useState } from 'react';
import { type DocumentTypeGroup, type PickedFile, pickDocument } from '../platform/pickDocument';
import { readTemporaryFile } from '../platform/readTemporaryFile';
import { clearPhoto, type Photo } from '../scanning/cameraSlice';
import { useDispatch } from '../store/useDispatch';
import { useFieldWork } from '../store/useFieldWork';
import type { FileUpload } from './FileUpload';
import { getDataUrl } from './getDataUrl';
import { isMetaFile } from './MetaFile';
import { reportUploadFailure } from './reportUploadFailure';
import { useFileSending } from './useFileSending';
import { useStoredFileActions } from './useStoredFileActions';
import { useTakenPhoto } from './useTakenPhoto';

/** A file of the server, or one of the phone that the field has read. */
export type FieldFile = { id?: number; fileName?: string; name?: string; base64?: string };

/** In base64 mode the form hands back the bare data URL: the field still knows whose it is. */
function toFieldFile(value: FieldFile | string | null, held?: FieldFile | null): FieldFile | null {
  if (typeof value !== 'string') return value;
  if (value === '') return null;
  const [, type] = value.match(/^data:([^;,]+)/) ?? [];
  return held?.base64 === value ? held : { name: type, base64: value };
}

type FieldFileOptions<Sent> = {
  defaultValue: FieldFile | string | null;
  onUpload: (file: Sent | null) => void;
  returnBase64String: boolean;
  documentTypesAllowed: DocumentTypeGroup;
  /** In bytes, for picked files. */
  sizeLimit: number;
  cameraKey: string;
  getFileName: (extension: string, dateTime: string) => string;
};

/** The file that a field holds, and the ways to another: the phone's files and its camera. */
export function useFieldFile<Sent>({
  defaultValue,
  onUpload,
  returnBase64String,
  documentTypesAllowed,
  sizeLimit,
  cameraKey,
  getFileName,
}: FieldFileOptions<Sent>) {
  const dispatch = useDispatch();
  const { openFile, noteUpload, removeFile } = useStoredFileActions();
  const [heldFile, setHeldFile] = useState(() => toFieldFile(defaultValue));
  const [isTooBig, setIsTooBig] = useState(false);
  const [reading, setReading] = useState<Promise<void>>();
  const { unsent, send, finish, sendAgain, drop } = useFileSending();
  useFieldWork(
    reading &&
      (async () => {
        await reading;
        return finish();
      }),
  );

  useEffect(() => setHeldFile((held) => toFieldFile(defaultValue, held)), [defaultValue]);

  const hold = (file: FieldFile, sent: unknown) => {
    setHeldFile(file);
    onUpload(sent as Sent);
  };
  const takeFile = (file: FileUpload) => {
    if (returnBase64String) {
      const base64 = getDataUrl(file);
      return hold({ ...file, base64 }, base64);
    }
    send(file, (stored) => {
      noteUpload(stored);
      hold({ name: file.name, ...stored }, stored);
    });
  };

  const readPickedFile = async (picked: PickedFile) => {
    try {
      // The picker doesn't always know the size.
      takeFile({ ...picked, ...(await readTemporaryFile(picked.uri)) });
    } catch (failure) {
      reportUploadFailure(failure);
    }
    setReading(undefined);
  };
  const pickFile = async () => {
    let picked: PickedFile | null = null;
    try {
      picked = await pickDocument(documentTypesAllowed);
    } catch (failure) {
      console.error('Document picking error:', failure);
    }
    if (!picked) return;

    const isAllowed = picked.size < sizeLimit;
    setIsTooBig(!isAllowed);
    if (isAllowed) setReading(readPickedFile(picked));
  };

  useTakenPhoto(cameraKey, ({ pictureExtention, dateTime, type, size, base64 }: Photo) => {
    dispatch(clearPhoto());
    takeFile({ name: getFileName(pictureExtention, dateTime), type, size, base64 });
  });

  const deleteFile = async () => {
    if (unsent) return drop();
    if (isMetaFile(heldFile)) await removeFile(heldFile);
    setHeldFile(null);
    onUpload(null);
  };

  const unsentFile = unsent?.file;
  const file = useMemo(
    () => (unsentFile ? { name: unsentFile.name, base64: getDataUrl(unsentFile) } : heldFile),
    [unsentFile, heldFile],
  );
  return {
    file,
    isTooBig,
    isUploading: reading !== undefined || unsent?.hasFailed === false,
    hasFailed: unsent?.hasFailed === true,
    sendAgain,
    pickFile,
    openFile,
    deleteFile,
  };
}
