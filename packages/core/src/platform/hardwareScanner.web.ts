import type { HardwareScan } from './HardwareScan.types';

// A browser has no such scanner. For development and demonstration a scan is sent in by hand:
// dispatchEvent(new CustomEvent('yav:scan', {detail: {value: '4006381333931', type: 'LABEL-TYPE-EAN13'}}))
const SCAN_EVENT = 'yav:scan';

export function registerHardwareScanner() {}

export function listenToHardwareScans(onScan: (scan: HardwareScan) => void): () => void {
  const handleEvent = (event: Event) => {
    const { value, type } = (event as CustomEvent).detail ?? {};
    onScan({ text: value, labelType: type });
  };
  globalThis.addEventListener(SCAN_EVENT, handleEvent);
  return () => globalThis.removeEventListener(SCAN_EVENT, handleEvent);
}
