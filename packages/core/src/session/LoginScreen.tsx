import { KeyboardAvoidingScrollView, Screen } from '@yav/ui';
import { useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { applicationName } from '../platform/applicationName';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { login } from './authSlice';
import { ErrorText } from './ErrorText';
import { LogoImage } from './LogoImage';
import { getStartUrl, type LoginRouteParams, modeDebug } from './loginPreset';
import type { Session } from './Session';
import { SessionInputs } from './SessionInputs';
import type { SessionInputValues } from './sessionModes';
import { sessionStorage } from './sessionStorage';
import { getStorageUrl } from './urlStorage';
import { VersionText } from './VersionText';

const LOW_WINDOW = 500;
const NO_SESSIONS: Session[] = [];

/** The way in to an app that knows one server. */
export function LoginScreen({ route }: { route: { params: LoginRouteParams } }) {
  const dispatch = useDispatch();
  const { height } = useWindowDimensions();
  const loading = useSelector((state) => state.auth.loading);
  const error = useSelector((state) => state.auth.error);
  const baseUrl = useSelector((state) => state.auth.baseUrl);
  const [lastUrl] = useState(getStorageUrl);
  const { params } = route;

  const session = useMemo(() => {
    const test = modeDebug ? params.testInstanceConfig : undefined;
    const password = test?.defaultPassword ?? '';
    const [stored] = sessionStorage.getSessionList();
    if (stored) return { ...stored, password };
    const url = getStartUrl(lastUrl, baseUrl, params);
    return { url, username: test?.defaultUsername ?? '', password };
  }, [lastUrl, baseUrl, params]);

  const handleLogin = async ({ url, username, password }: SessionInputValues) => {
    const completed = await dispatch(
      login({ url: url ?? '', username: username ?? '', password: password ?? '' }),
    );
    if (login.fulfilled.match(completed)) {
      sessionStorage.saveHiddenSession({ name: applicationName, url, username, isDefault: true });
    }
  };

  return (
    <Screen removeSpaceOnTop>
      <KeyboardAvoidingScrollView keyboardOffset={{ ios: 0, android: 0 }}>
        <View style={[styles.logo, { marginTop: height < LOW_WINDOW ? '10%' : '40%' }]}>
          <LogoImage logoFile={params.logoFile} />
        </View>
        <ErrorText error={error} style={styles.error} />
        <SessionInputs
          mode="unique"
          sessionList={NO_SESSIONS}
          session={session}
          showUrlInput
          loading={loading}
          onValidation={handleLogin}
        />
        <VersionText />
      </KeyboardAvoidingScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  logo: { width: '60%', height: 90, alignSelf: 'center', marginBottom: 24 },
  error: { width: '90%', alignSelf: 'center' },
});
