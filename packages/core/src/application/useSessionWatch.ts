import { useCallback, useEffect } from 'react';
import { showToastMessage } from '../device/showToastMessage';
import { logout } from '../session/authSlice';
import { getTokenInfo } from '../session/getTokenInfo';
import { useSessionExpired } from '../session/useSessionExpired';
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
    showToastMessage({
      type: 'error',
      position: 'bottom',
      text1: I18n.t('Auth_Disconnected'),
      text2: I18n.t('Auth_LooseConnectionWithServer'),
    });
    dispatch(logout());
  }, [dispatch, I18n]);

  useEffect(() => {
    const timer = setInterval(async () => {
      if (logged && !(await getTokenInfo()).isTokenValid) leave();
    }, CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [logged, leave]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of language is no new expiry.
  useEffect(() => {
    if (sessionExpired) leave();
  }, [sessionExpired]);
}
