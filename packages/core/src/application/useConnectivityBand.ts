/*
 * Asks for the network state at a fixed interval while mounted and registers the band anew under
 * one key after each answer, leaving it to showIf whether it is seen.
 */
import { useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import { useHeaderBand } from '../header/useHeaderBand';
import { getNetInfo } from '../server/getNetInfo';
import { useTranslator } from '../translations/useTranslator';

const PROBE_INTERVAL_MS = 5_000;

/** Keeps the band under the header that says that the phone is offline. */
export function useConnectivityBand() {
  const { secondaryColor } = useThemeColor();
  const I18n = useTranslator();
  const { registerHeaderBand } = useHeaderBand();

  useEffect(() => {
    const probe = async () => {
      const { isConnected } = await getNetInfo();
      registerHeaderBand({
        key: 'noInternetConnection',
        text: I18n.t('Base_NoConnection'),
        color: secondaryColor,
        order: 15,
        showIf: !isConnected,
      });
    };
    // The first probe comes after a full interval, not at mounting; a new colour or translator
    // starts the wait again.
    const timer = setInterval(probe, PROBE_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [secondaryColor, I18n, registerHeaderBand]);
}
