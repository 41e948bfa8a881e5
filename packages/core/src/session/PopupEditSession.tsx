import { useEffect, useMemo, useState } from 'react';
import { useTranslator } from '../translations/useTranslator';
import type { Session } from './Session';
import { SessionPopup } from './SessionPopup';
import type { SessionInputValues } from './sessionModes';
import { sessionStorage } from './sessionStorage';

type PopupEditSessionProps = {
  session?: Session | null;
  sessionList: Session[];
  popupIsOpen: boolean;
  handleClose: () => void;
  showUrlInput: boolean;
};

export function PopupEditSession({
  session,
  sessionList,
  popupIsOpen,
  handleClose,
  showUrlInput,
}: PopupEditSessionProps) {
  const I18n = useTranslator();
  const [valuesBeforeScan, setValuesBeforeScan] = useState<SessionInputValues | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening starts from what is stored.
  useEffect(() => {
    setValuesBeforeScan(null);
  }, [popupIsOpen, session, sessionList]);

  const editedSession = useMemo(() => {
    const stored = sessionList.find(({ id }) => id === session?.id);
    return stored && { ...stored, ...valuesBeforeScan };
  }, [session, sessionList, valuesBeforeScan]);

  const handleUpdate = ({ name, url, username, isDefault }: SessionInputValues) => {
    const { id } = editedSession ?? {};
    sessionStorage.registerSession({ session: { id, name, url, username, isDefault } });
    handleClose();
  };

  return (
    <SessionPopup
      mode="edition"
      title={I18n.t('Base_Connection_EditSession')}
      visible={popupIsOpen}
      hideCancel={sessionList.length === 0}
      onCancel={handleClose}
      sessionList={sessionList}
      session={editedSession}
      showUrlInput={showUrlInput}
      saveBeforeScan={setValuesBeforeScan}
      onValidation={handleUpdate}
    />
  );
}
