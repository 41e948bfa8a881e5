import { useEffect } from 'react';
import type { HardwareScan } from '../platform/HardwareScan.types';
import { listenToHardwareScans, registerHardwareScanner } from '../platform/hardwareScanner';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { clearBarcode } from './cameraScannerSlice';
import { clearScan, scanValue } from './scannerSlice';

const EAN13_LABEL = 'LABEL-TYPE-EAN13';

/** The server stores EAN-13 codes without their check digit. */
const getScannedText = ({ text, labelType }: HardwareScan) =>
  labelType === EAN13_LABEL ? text?.slice(0, -1) : text;

/**
 * A scan is an event for the field in front. After the redraw that it causes, that field has taken
 * it; a scan that still waits would only surprise the user on a later screen.
 */
function useDroppedScans() {
  const dispatch = useDispatch();
  const scannedText = useSelector(({ scanner }) => scanner.scannedValue);
  const barcode = useSelector(({ cameraScanner }) => cameraScanner.barcode);

  useEffect(() => {
    if (scannedText != null) dispatch(clearScan());
  }, [dispatch, scannedText]);
  useEffect(() => {
    if (barcode != null) dispatch(clearBarcode());
  }, [dispatch, barcode]);
}

/** Receives the scans of the device's own scanner; draws nothing. */
export function Scanner() {
  const dispatch = useDispatch();
  const isArmed = useSelector<boolean>((state) => state.scanner.isEnabled);

  useDroppedScans();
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
