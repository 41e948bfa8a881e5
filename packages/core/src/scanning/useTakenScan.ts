import { useStableCallback } from '@yav/ui';
import { useEffectInFront } from '../screens/useEffectInFront';
import { useDispatch } from '../store/useDispatch';
import type { CaptureKey } from './CaptureKey';
import { clearBarcode } from './cameraScannerSlice';
import { clearScan } from './scannerSlice';
import { useCameraScannerValueByKey } from './useCameraScannerValueByKey';
import { useScannedValueByKey } from './useScannedValueByKey';

/**
 * Hands each scan made under the key to `onScan`, once, and only on the screen that the user sees:
 * the same screen may stand in several stacks.
 */
export function useTakenScan(key: CaptureKey, onScan: (text: string) => void) {
  const dispatch = useDispatch();
  const scannedText = useScannedValueByKey(key);
  const readText = useCameraScannerValueByKey(key)?.value;
  const handleScan = useStableCallback(onScan);

  useEffectInFront(() => {
    if (scannedText) {
      dispatch(clearScan());
      handleScan(scannedText);
    } else if (readText) {
      dispatch(clearBarcode());
      handleScan(readText);
    }
  }, [dispatch, scannedText, readText, handleScan]);
}
