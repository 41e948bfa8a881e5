import { useEffect, useRef } from 'react';
import type { CaptureKey } from '../scanning/CaptureKey';
import type { Photo } from '../scanning/cameraSlice';
import { useCameraValueByKey } from '../scanning/useCameraValueByKey';

/** Hands each photo taken under the key to `onPhoto`, once. */
export function useTakenPhoto(key: CaptureKey, onPhoto: (photo: Photo) => void) {
  const photo = useCameraValueByKey(key);
  const handlePhoto = useRef(onPhoto);
  useEffect(() => {
    handlePhoto.current = onPhoto;
  });
  useEffect(() => {
    if (photo) handlePhoto.current(photo);
  }, [photo]);
}
