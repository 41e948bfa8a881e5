import { useSelector } from '../store/useSelector';
import type { ScannerState } from './scannerSlice';

export const useScannerSelector = (): ScannerState => useSelector((state) => state.scanner);
