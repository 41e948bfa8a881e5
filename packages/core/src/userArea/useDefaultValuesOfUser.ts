import { useConfig } from '@yav/ui';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { deviceManufacturer } from '../platform/deviceManufacturer';
import { readStoredUiSettings } from './storedUiSettings';

const LOW_WINDOW = 500;

/** Fits the display settings to the device until the user has settings of their own. */
export function useDefaultValuesOfUser() {
  const { setFilterConfig, setVirtualKeyboardConfig } = useConfig();
  const { height } = useWindowDimensions();

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the user changes later stays.
  useEffect(() => {
    if (readStoredUiSettings()) return;
    // These devices have keys of their own.
    if (deviceManufacturer) setVirtualKeyboardConfig(deviceManufacturer === 'Zebra Technologies');
    setFilterConfig(height > LOW_WINDOW);
  }, []);
}
