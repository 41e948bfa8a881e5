import { useMemo, useState } from 'react';
import { applicationName } from '../platform/applicationName';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { login } from './authSlice';
import { getStartUrl, type LoginRouteParams } from './loginPreset';
import type { Session } from './Session';
import { SessionPopup } from './SessionPopup';
import type { SessionInputValues } from './sessionModes';
import { sessionStorage } from './sessionStorage';
import { getStorageUrl } from './urlStorage';

type PopupCreateSessionProps = Omit<LoginRouteParams, 'logoFile'> & {
  sessionList: Session[];
  visible: boolean;
  handleVisibility: (isVisible: boolean) => void;
  showUrlInput: boolean;
  modeDebug: boolean;
};

function getDebugValues({ testInstanceConfig }: LoginRouteParams): SessionInputValues {
  return {
    name: applicationName,
    username: testInstanceConfig?.defaultUsername,
    password: testInstanceConfig?.defaultPassword,
  };
}

/** Connects to a new server, and keeps it once the login has succeeded. */
export function PopupCreateSession({
  sessionList,
  visible,
  handleVisibility,
  showUrlInput,
  modeDebug,
  testInstanceConfig,
  releaseInstanceConfig,
}: PopupCreateSessionProps) {
  const dispatch = useDispatch();
  const I18n = useTranslator();
  const loading = useSelector((state) => state.auth.loading);
  const baseUrl = useSelector((state) => state.auth.baseUrl);
  const [lastUrl] = useState(getStorageUrl);
  const [valuesBeforeScan, setValuesBeforeScan] = useState<SessionInputValues | null>(null);

  const session = useMemo(() => {
    if (valuesBeforeScan) return valuesBeforeScan;
    const configuration = { testInstanceConfig, releaseInstanceConfig };
    return {
      url: getStartUrl(lastUrl, baseUrl, configuration),
      isDefault: false,
      ...(modeDebug && getDebugValues(configuration)),
    };
  }, [valuesBeforeScan, lastUrl, baseUrl, modeDebug, testInstanceConfig, releaseInstanceConfig]);

  const handleLogin = async ({ name, url, username, password, isDefault }: SessionInputValues) => {
    const completed = await dispatch(
      login({
        url: url ?? '',
        username: username ?? '',
        password: password ?? '',
        closePopup: () => handleVisibility(false),
      }),
    );
    if (login.fulfilled.match(completed)) {
      sessionStorage.registerSession({ session: { name, url, username, isDefault } });
    }
  };

  return (
    <SessionPopup
      mode="creation"
      title={I18n.t('Base_Connection_CreateSession')}
      visible={visible}
      hideCancel={loading || sessionList.length === 0}
      onCancel={() => handleVisibility(false)}
      sessionList={sessionList}
      session={session}
      showUrlInput={showUrlInput}
      saveBeforeScan={setValuesBeforeScan}
      onValidation={handleLogin}
    />
  );
}
