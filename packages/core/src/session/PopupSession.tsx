import { Icon, useThemeColor } from '@yav/ui';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { login } from './authSlice';
import { type LoginRouteParams, modeDebug } from './loginPreset';
import type { Session } from './Session';
import { SessionPopup } from './SessionPopup';
import type { SessionInputValues } from './sessionModes';
import { sessionStorage } from './sessionStorage';

type PopupSessionProps = Pick<LoginRouteParams, 'testInstanceConfig'> & {
  sessionList: Session[];
  sessionActive?: Session | null;
  popupIsOpen: boolean;
  handleClose: () => void;
  showUrlInput: boolean;
};

/** Connects to a stored session: only the password is typed. */
export function PopupSession({
  sessionList,
  sessionActive,
  popupIsOpen,
  handleClose,
  showUrlInput,
  testInstanceConfig,
}: PopupSessionProps) {
  const dispatch = useDispatch();
  const I18n = useTranslator();
  const { errorColor } = useThemeColor();
  const loading = useSelector((state) => state.auth.loading);
  const [isShown, setIsShown] = useState(popupIsOpen);
  useEffect(() => setIsShown(popupIsOpen), [popupIsOpen]);

  const password = modeDebug ? (testInstanceConfig?.defaultPassword ?? '') : '';
  const session = useMemo(() => ({ ...sessionActive, password }), [sessionActive, password]);
  if (!sessionActive) return null;

  const handleLogin = ({ password: typed }: SessionInputValues) =>
    dispatch(
      login({
        url: sessionActive.url ?? '',
        username: sessionActive.username ?? '',
        password: typed ?? '',
        closePopup: () => setIsShown(false),
      }),
    );

  const handleRemove = () => {
    sessionStorage.removeSession({ sessionId: sessionActive.id });
    handleClose();
  };

  return (
    <SessionPopup
      mode="connection"
      title={sessionActive.name}
      visible={isShown}
      hideCancel={loading}
      onCancel={handleClose}
      sessionList={sessionList}
      session={session}
      showUrlInput={showUrlInput}
      onValidation={handleLogin}
    >
      <Icon
        name="trash3-fill"
        size={20}
        color={errorColor.background}
        touchable
        accessibilityLabel={I18n.t('Base_Remove')}
        onPress={handleRemove}
        style={styles.remove}
      />
    </SessionPopup>
  );
}

const styles = StyleSheet.create({ remove: { alignSelf: 'flex-end', marginTop: 12 } });
