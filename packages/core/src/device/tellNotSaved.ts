import { i18nProvider } from '../translations/i18nProvider';
import type { TextKey } from '../translations/TextTable';
import { showDeviceToast } from './showDeviceToast';

/** For an entry that hasn't gone out, as what it needs couldn't be read: its user believes it saved. */
export function tellNotSaved(reason: TextKey) {
  const { i18n } = i18nProvider;
  showDeviceToast('error', i18n.t(reason), i18n.t('Auth_EntryNotSaved'));
}
