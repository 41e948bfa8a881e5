import { useStableCallback } from '@yav/ui';
import { useEffect } from 'react';
import type { CaptureKey } from '../scanning/CaptureKey';
import type { Photo } from '../scanning/cameraSlice';
import { useCameraValueByKey } from '../scanning/useCameraValueByKey';
import { useIsFocused } from '../screens/useIsFocused';

/**
 * Hands each photo taken under the key to `onPhoto`, once, and only on the screen that the user
 * sees: the same screen may stand in several stacks, and each would store the photo.
 */
export function useTakenPhoto(key: CaptureKey, onPhoto: (photo: Photo) => void) {
  const photo = useCameraValueByKey(key);
  const isFocused = useIsFocused();
  const handlePhoto = useStableCallback(onPhoto);
  useEffect(() => {
    if (photo && isFocused) handlePhoto(photo);
  }, [photo, isFocused, handlePhoto]);
}
