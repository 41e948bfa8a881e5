import { useSelector } from '../store/useSelector';
import type { CaptureKey } from './CaptureKey';
import type { Photo } from './cameraSlice';

/** The photo just taken under this key. It is there for one redraw only: take it in an effect. */
export const useCameraValueByKey = (key: CaptureKey): Photo | null =>
  useSelector(({ camera }) => (key && camera.cameraKey === key ? camera.photo : null));
