import { useSelector } from '../store/useSelector';
import type { CameraScannerState } from './cameraScannerSlice';

export const useCameraScannerSelector = (): CameraScannerState =>
  useSelector((state) => state.cameraScanner);
