import { useStableCallback } from '@yav/ui';
import type { CaptureKey } from '../scanning/CaptureKey';
import type { Photo } from '../scanning/cameraSlice';
import { useCameraValueByKey } from '../scanning/useCameraValueByKey';
import { useEffectInFront } from '../screens/useEffectInFront';

/**
 * Hands each photo taken under the key to `onPhoto`, once, and only on the screen that the user
 * sees: the same screen may stand in several stacks, and each would store the photo.
 */
export function useTakenPhoto(key: CaptureKey, onPhoto: (photo: Photo) => void) {
  const photo = useCameraValueByKey(key);
  const handlePhoto = useStableCallback(onPhoto);
  useEffectInFront(() => {
    if (photo) handlePhoto(photo);
  }, [photo, handlePhoto]);
}
