import { getUnsavedEntries } from '../store/unsavedEntries';
import { uncheckedText } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { navigationInformations } from './navigationInformations';

/** Gives what would get lost in any menu, by the names that the user knows. */
export function useUnsavedNames(): () => string[] {
  const { t } = useTranslator();
  return () => {
    const { mobileScreenList } = navigationInformations.getInformations();
    const names = getUnsavedEntries().flatMap(({ screen, getNames }) => {
      const known = mobileScreenList.find(({ screenKey }) => screenKey === screen?.name);
      return getNames?.() ?? (known?.screenTitle ? [t(uncheckedText(known.screenTitle))] : []);
    });
    return [...new Set(names)];
  };
}
