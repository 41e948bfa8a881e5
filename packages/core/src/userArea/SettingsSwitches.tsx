/*
 * Shows the user's on/off settings as a column of switches. Most of them read and change the
 * interface configuration from useConfig; the colour-blind one goes through the theme, and the
 * connection one through the store. No state is kept here, so each switch starts from the value
 * its owner holds.
 */
import { SwitchCard, useConfig, useTheme } from '@yav/ui';
import { ApiProviderConfig } from '../server/ApiProviderConfig';
import { disableOnline, enableOnline, useOnline } from '../server/onlineSlice';
import { useDispatch } from '../store/useDispatch';
import { useTranslator } from '../translations/useTranslator';

/**
 * A component of its own, so that the online state is followed only where ApiProviderConfig allows
 * the connection to be blocked.
 */
function ConnectionSwitch() {
  const dispatch = useDispatch();
  const I18n = useTranslator();
  const { isEnabled } = useOnline();

  // The switch says "blocked" while the store says "enabled", so the value is inverted both ways:
  // with isEnabled true it shows off, and turning it on dispatches disableOnline().
  return (
    <SwitchCard
      title={I18n.t('User_BlockConnection')}
      defaultValue={!isEnabled}
      onToggle={(isBlocked) => dispatch(isBlocked ? disableOnline() : enableOnline())}
    />
  );
}

export function SettingsSwitches() {
  const I18n = useTranslator();
  const config = useConfig();
  // The theme has one function for each direction and no setter, so the colour-blind switch picks
  // between them by its new value.
  const { isColorBlind, activateColorBlind, desactivateColorBlind } = useTheme();

  return (
    <>
      <SwitchCard
        title={I18n.t('User_ShowFilter')}
        defaultValue={config.showFilter}
        onToggle={config.toggleFilterConfig}
      />
      <SwitchCard
        title={I18n.t('User_VirtualKeyboardConfig')}
        defaultValue={config.hideVirtualKeyboard}
        onToggle={config.toggleVirtualKeyboardConfig}
      />
      <SwitchCard
        title={I18n.t('User_ColorForColorBlind')}
        defaultValue={isColorBlind}
        onToggle={(isOn) => (isOn ? activateColorBlind() : desactivateColorBlind())}
      />
      {ApiProviderConfig.allowConnectionBlock && <ConnectionSwitch />}
      <SwitchCard
        title={I18n.t('User_Show_Drawer_Subtitles')}
        defaultValue={config.showSubtitles}
        onToggle={config.setShowSubtitles}
      />
      <SwitchCard
        title={I18n.t('User_ShowToolBox')}
        defaultValue={config.showToolbox}
        onToggle={config.setShowToolbox}
      />
    </>
  );
}
