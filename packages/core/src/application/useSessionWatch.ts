import { useCallback, useEffect } from 'react';
import { showToastMessage } from '../device/showToastMessage';
import { getTokenInfo } from '../server/getTokenInfo';
import { takeCutOffWrites } from '../server/writesUnderWay';
import { logout } from '../session/authSlice';
import { useSessionExpired } from '../session/useSessionExpired';
import { getUnsavedEntries } from '../store/unsavedEntries';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';

const CHECK_INTERVAL_MS = 120_000;

/** Logs the user out, with a word, once the server no longer knows the session. */
export function useSessionWatch() {
  const dispatch = useDispatch();
  const I18n = useTranslator();
  const logged = useSelector((state) => state.auth.logged);
  const { sessionExpired } = useSessionExpired();

  const leave = useCallback(() => {
    const isCutOff = takeCutOffWrites() || getUnsavedEntries().length > 0;
    const cutOff = isCutOff ? ` ${I18n.t('Auth_EntryNotSaved')}` : '';
    // The logout drops what waits to be told.
    void dispatch(logout()).then(() =>
      showToastMessage({
        type: 'error',
        position: 'bottom',
        text1: I18n.t('Auth_Disconnected'),
        text2: I18n.t('Auth_LooseConnectionWithServer') + cutOff,
      }),
    );
  }, [dispatch, I18n]);

  useEffect(() => {
    if (!logged) return;
    let isSameSession = true;
    const timer = setInterval(async () => {
      const { isTokenValid } = await getTokenInfo();
      if (!isTokenValid && isSameSession) leave();
    }, CHECK_INTERVAL_MS);
    return () => {
      isSameSession = false;
      clearInterval(timer);
    };
  }, [logged, leave]);

  // Both ways of noticing may meet: the user is told by the first.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new expiry counts.
  useEffect(() => {
    if (sessionExpired && logged) leave();
  }, [sessionExpired]);
}
