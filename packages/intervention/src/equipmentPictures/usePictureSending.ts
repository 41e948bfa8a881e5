import {
  type FileUpload,
  isDone,
  reportUploadFailure,
  uploadBase64,
  useDispatch,
  useFileSession,
} from '@yav/core';
import { useEffect, useRef, useState } from 'react';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';
import { createEquipmentPicture } from './equipmentPictureSlice';

/** `metaFileId`: the server has the file, but the equipment not yet. */
type Picture = { file: FileUpload; metaFileId?: number; hasFailed?: boolean };

/**
 * Stores pictures of an equipment, one after the other. One that doesn't get through is kept, to be
 * sent again.
 */
export function usePictureSending(equipment: EquipmentRecord) {
  const dispatch = useDispatch();
  const session = useFileSession();
  const [pictures, setPictures] = useState<Picture[]>([]);
  const lastSent = useRef<Promise<void>>(Promise.resolve());
  const latest = useRef({ equipment, session });
  useEffect(() => {
    latest.current = { equipment, session };
  });

  const replace = (picture: Picture, ...newState: Picture[]) =>
    setPictures((all) => all.flatMap((other) => (other.file === picture.file ? newState : other)));

  const send = async (picture: Picture) => {
    const { file } = picture;
    let { metaFileId } = picture;
    try {
      metaFileId ??= (await uploadBase64(file, latest.current.session))?.id;
    } catch (failure) {
      reportUploadFailure(failure);
    }
    if (metaFileId !== undefined) {
      const { id: equipmentId, version } = latest.current.equipment;
      const added = await dispatch(createEquipmentPicture({ equipmentId, version, metaFileId }));
      if (isDone(added)) return replace(picture);
    }
    replace(picture, { file, metaFileId, hasFailed: true });
  };

  const sendInTurn = (picture: Picture) => {
    lastSent.current = lastSent.current.then(() => send(picture));
  };

  return {
    isSending: pictures.some(({ hasFailed }) => !hasFailed),
    unsent: pictures.filter(({ hasFailed }) => hasFailed),
    sendFile: (file: FileUpload) => {
      setPictures((all) => [...all, { file }]);
      sendInTurn({ file });
    },
    sendAgain: (picture: Picture) => {
      replace(picture, { ...picture, hasFailed: false });
      sendInTurn(picture);
    },
  };
}
