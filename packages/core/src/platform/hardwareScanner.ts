import { requireOptionalNativeModule } from 'expo';
import type { HardwareScan } from './HardwareScan.types';

type Extras = Record<string, unknown>;

type DatawedgeScanner = {
  register: (actions: string[], categories: string[]) => void;
  addListener: (event: string, listener: (extras: Extras) => void) => { remove: () => void };
};

const SCAN_EVENT = 'datawedge_broadcast_intent';
const ACTIONS = ['com.yavmobile.zebra.ACTION', 'com.symbol.datawedge.api.RESULT_ACTION'];
const CATEGORIES = ['android.intent.category.DEFAULT'];

// Only there on Android.
const scanner = requireOptionalNativeModule<DatawedgeScanner>('DatawedgeScanner');

/** Lets the device's scanner deliver to the app; it is expected to broadcast the first action. */
export function registerHardwareScanner() {
  scanner?.register(ACTIONS, CATEGORIES);
}

/** Gives the function that stops listening. */
export function listenToHardwareScans(onScan: (scan: HardwareScan) => void): () => void {
  const subscription = scanner?.addListener(SCAN_EVENT, (extras) =>
    onScan({
      text: extras['com.symbol.datawedge.data_string'] as string | undefined,
      labelType: extras['com.symbol.datawedge.label_type'] as string | undefined,
    }),
  );
  return () => subscription?.remove();
}
