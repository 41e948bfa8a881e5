import { useEffect, useState } from 'react';
import { type DocumentTypeGroup, type PickedFile, pickDocument } from '../platform/pickDocument';
import { clearPhoto, type Photo } from '../scanning/cameraSlice';
import { useDispatch } from '../store/useDispatch';
import { isMetaFile } from './MetaFile';
import { reportUploadFailure } from './reportUploadFailure';
import { uploadBase64 } from './uploadBase64';
import { uploadFile } from './uploadFile';
import { useFileSession } from './useFileSession';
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
  const session = useFileSession();
  const { openFile, noteUpload, removeFile } = useStoredFileActions();
  const [file, setFile] = useState(() => toFieldFile(defaultValue));
  const [isTooBig, setIsTooBig] = useState(false);
  const [isUploading, setIsUploading] = useState(false);

  useEffect(() => setFile((held) => toFieldFile(defaultValue, held)), [defaultValue]);

  /** `send` gives what the server or, in base64 mode, the form is to keep of the file. */
  const takeFile = async (newFile: FieldFile, send: () => Promise<unknown>) => {
    setIsUploading(true);
    try {
      const sent = await send();
      noteUpload(sent);
      setFile(
        typeof sent === 'string'
          ? { ...newFile, base64: sent }
          : { ...newFile, ...(sent as object) },
      );
      onUpload(sent as Sent);
    } catch (failure) {
      reportUploadFailure(failure);
    } finally {
      setIsUploading(false);
    }
  };

  const pickFile = async () => {
    let picked: PickedFile | null = null;
    try {
      picked = await pickDocument(documentTypesAllowed);
    } catch (failure) {
      console.error('Document picking error:', failure);
    }
    if (!picked) return;

    const document = picked;
    const isAllowed = document.size < sizeLimit;
    setIsTooBig(!isAllowed);
    if (isAllowed) {
      await takeFile(document, () => uploadFile(document, { ...session, returnBase64String }));
    }
  };

  useTakenPhoto(cameraKey, ({ pictureExtention, dateTime, type, size, ...photo }: Photo) => {
    dispatch(clearPhoto());
    const upload = {
      name: getFileName(pictureExtention, dateTime),
      type,
      size,
      base64: photo.base64,
    };
    void takeFile(upload, async () =>
      returnBase64String ? photo.fullBase64 : uploadBase64(upload, session),
    );
  });

  const deleteFile = async () => {
    if (isMetaFile(file)) await removeFile(file);
    setFile(null);
    onUpload(null);
  };

  return { file, isTooBig, isUploading, pickFile, openFile, deleteFile };
}
