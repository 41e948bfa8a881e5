import { useEffect } from 'react';
import { useConfigUpdater } from '../userArea/useConfigUpdater';

/** Takes up the display settings that the user saved on this phone. */
export function useRestoredConfig() {
  const { updateConfigFromStorage } = useConfigUpdater();

  useEffect(() => {
    updateConfigFromStorage();
  }, [updateConfigFromStorage]);
}
