import { useThemeColor } from '@yav/ui';
import { withRefresh } from '../screens/refreshes';
import type { TextKey } from '../translations/TextTable';
import type { HeaderAction } from './HeaderOptions';
import { useHeaderAction } from './useHeaderAction';

type RefreshOptions = Pick<HeaderAction, 'order' | 'hideIf'> & {
  key?: string;
  /** Beside the title, in place of the menu. */
  showInHeader?: boolean;
};

/** Offers in a screen's header to load what it shows anew. */
export function useRefreshAction(
  actionID: string | null,
  titleKey: TextKey,
  load: () => unknown,
  { key = 'refreshConfig', showInHeader = false, ...place }: RefreshOptions = {},
) {
  const { primaryColor } = useThemeColor();
  useHeaderAction(actionID, {
    ...place,
    key,
    iconName: 'arrow-repeat',
    iconColor: showInHeader ? primaryColor.background : undefined,
    title: titleKey,
    showInHeader,
    onPress: withRefresh(load),
  });
}
