/*
 * Registers a header band with the number of running background processes. The text and the
 * visibility both follow that number, so the effect runs again whenever it changes.
 */
import { useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import { useHeaderBand } from '../header/useHeaderBand';
import { useLoaderListener } from '../processes/useLoaderListener';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';

/** Warns against closing the app while processes run in the background. */
export function useLoaderHeaderBand() {
  const I18n = useTranslator();
  const { cautionColor } = useThemeColor();
  const { registerHeaderBand } = useHeaderBand();
  const { numberRunningProcesses } = useLoaderListener();
  const isLogged = useSelector((state) => state.auth.logged);

  useEffect(() => {
    // With two processes running the band shows for a logged user; at zero, or after logout,
    // showIf turns false.
    registerHeaderBand({
      key: 'loader',
      text: I18n.t('Base_Loader_ProccessesInBackground', { numberRunningProcesses }),
      color: cautionColor,
      order: 15,
      showIf: isLogged && numberRunningProcesses > 0,
    });
  }, [I18n, cautionColor, isLogged, numberRunningProcesses, registerHeaderBand]);
}
