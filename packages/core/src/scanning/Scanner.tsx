import { useEffect } from 'react';
import type { HardwareScan } from '../platform/HardwareScan.types';
import { listenToHardwareScans, registerHardwareScanner } from '../platform/hardwareScanner';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { scanValue } from './scannerSlice';

const EAN13_LABEL = 'LABEL-TYPE-EAN13';

/** The server stores EAN-13 codes without their check digit. */
const getScannedText = ({ text, labelType }: HardwareScan) =>
  labelType === EAN13_LABEL ? text?.slice(0, -1) : text;

/** Receives the scans of the device's own scanner; draws nothing. */
export function Scanner() {
  const dispatch = useDispatch();
  const isArmed = useSelector<boolean>((state) => state.scanner.isEnabled);

  useEffect(registerHardwareScanner, []);

  useEffect(() => {
    if (!isArmed) return;
    return listenToHardwareScans((scan) => {
      const text = getScannedText(scan);
      if (text) dispatch(scanValue(text));
    });
  }, [dispatch, isArmed]);

  return null;
}
