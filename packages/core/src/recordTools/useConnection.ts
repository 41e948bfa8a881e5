import { useState } from 'react';
import { useEffectInFront } from '../screens/useEffectInFront';
import { getNetInfo } from '../server/getNetInfo';

const PROBE_INTERVAL_MS = 2_000;

/** Follows the connection while the screen is in front and something depends on it. */
export function useConnection(isNeeded: boolean): boolean {
  const [isConnected, setIsConnected] = useState(true);

  useEffectInFront(() => {
    if (!isNeeded) return;
    let isCurrent = true;
    const timer = setInterval(async () => {
      const info = await getNetInfo();
      if (isCurrent) setIsConnected(info.isConnected);
    }, PROBE_INTERVAL_MS);
    return () => {
      isCurrent = false;
      clearInterval(timer);
    };
  }, [isNeeded]);

  return isConnected;
}
