import { useSelector } from '../store/useSelector';
import type { CameraState } from './cameraSlice';

export const useCameraSelector = (): CameraState => useSelector((state) => state.camera);
