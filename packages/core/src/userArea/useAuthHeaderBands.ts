/*
 * Registers two header bands, one for the test environment and one for offline mode. Each has its
 * own effect, so going offline does not register the test band again. Both are registered whatever
 * the state, and showIf decides whether they are to be seen.
 */
import { useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import { useHeaderBand } from '../header/useHeaderBand';
import { useOnline } from '../server/onlineSlice';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { formatDateTime } from '../values/calendar';

/** Tells on every screen that the server is a test environment, or that the user went offline. */
export function useAuthHeaderBands() {
  const I18n = useTranslator();
  const { importantColor, cautionColor } = useThemeColor();
  const { registerHeaderBand } = useHeaderBand();
  const { isEnabled } = useOnline();
  const applicationMode = useSelector((state) => state.auth.applicationMode);
  // The user slice may be missing from the store or hold no user yet, hence the optional steps.
  const userDate = useSelector((state) => state.user?.user?.todayDateT);
  const serverDate = useSelector((state) => state.appConfig.base?.todayDateT);

  useEffect(() => {
    // The date of the user wins; that of the server serves until a user with a date has been read.
    const testDate = formatDateTime(userDate ?? serverDate, I18n.t('Base_DateTimeFormat'));
    registerHeaderBand({
      key: 'devMode',
      text: `${I18n.t('Auth_Dev_Mode')} ${testDate}`,
      color: importantColor,
      order: 0,
      showIf: applicationMode === 'dev',
    });
  }, [I18n, importantColor, applicationMode, userDate, serverDate, registerHeaderBand]);

  useEffect(() => {
    registerHeaderBand({
      key: 'offlineMode',
      text: I18n.t('Base_Offline_Mode'),
      color: cautionColor,
      order: 10,
      showIf: !isEnabled,
    });
  }, [I18n, cautionColor, isEnabled, registerHeaderBand]);
}
