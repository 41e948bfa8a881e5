/*
 * Draws the menu button of `authModule`. Its icon, title and disabled state come from the module,
 * while the parent decides whether it is active and what a press does. The component keeps no
 * state of its own.
 */
import { useThemeColor } from '@yav/ui';
import { getMenuTitle } from '../menus/getMenuTitle';
import { useTranslator } from '../translations/useTranslator';
import { authModule } from '../userArea/authModule';
import { MenuIconButton } from './MenuIconButton';

type AuthMenuIconButtonProps = {
  isActive: boolean;
  /**
   * Not enough by itself: a subtitle appears only if the module has one too.
   */
  showModulesSubtitle: boolean;
  onPress: () => void;
};

export function AuthMenuIconButton({
  isActive,
  showModulesSubtitle,
  onPress,
}: AuthMenuIconButtonProps) {
  const I18n = useTranslator();
  const { primaryColor } = useThemeColor();

  return (
    <MenuIconButton
      rounded
      icon={authModule.icon}
      accessibilityLabel={getMenuTitle(authModule, { I18n })}
      disabled={authModule.disabled}
      isActive={isActive}
      color={isActive ? primaryColor.background_light : undefined}
      subtitle={showModulesSubtitle && authModule.subtitle && I18n.t(authModule.subtitle)}
      onPress={onPress}
    />
  );
}
