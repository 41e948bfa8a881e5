import { Button, Text, useThemeColor } from '@yav/ui';
import { isIOS } from '../device/isIOS';
import { linkingProvider } from '../device/linkingProvider';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString } from '../values/texts';
import type { AppConfiguration } from './AppConfiguration';
import { BlockingPopup } from './BlockingPopup';

const BUTTON_WIDTH = 250;

type PopupMinimalRequiredVersionProps = {
  versionCheckConfig?: AppConfiguration['versionCheckConfig'];
  onRefresh: () => void;
};

/** Asks for an update of an app that the server finds too old. */
export function PopupMinimalRequiredVersion({
  versionCheckConfig,
  onRefresh,
}: PopupMinimalRequiredVersionProps) {
  const { secondaryColor } = useThemeColor();
  const { t } = useTranslator();
  const storeUrl = isIOS ? versionCheckConfig?.ios : versionCheckConfig?.android;

  return (
    <BlockingPopup
      textKey="Base_MinimalRequiredVersion"
      onRefresh={onRefresh}
      refreshColor={secondaryColor}
      buttonWidth={BUTTON_WIDTH}
    >
      {checkNullString(storeUrl) ? (
        <Text>{t('Base_Contact_Admin')}</Text>
      ) : (
        <Button
          title={t('Base_Update')}
          iconName="chevron-double-up"
          width={BUTTON_WIDTH}
          onPress={() => linkingProvider.openBrowser(storeUrl as string)}
        />
      )}
    </BlockingPopup>
  );
}
