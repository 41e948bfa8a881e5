import { Alert } from '@yav/ui';
import { type ReactNode, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useCameraScannerSelector } from '../scanning/useCameraScannerSelector';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { ErrorText } from './ErrorText';
import { SessionInputs, type SessionInputsProps } from './SessionInputs';

type SessionPopupProps = Omit<SessionInputsProps, 'loading' | 'hidden' | 'showPopup'> & {
  title?: string | null;
  visible: boolean;
  hideCancel: boolean;
  onCancel: () => void;
  children?: ReactNode;
};

/** True from the start of a camera scan until the camera closes, with or without a code. */
function useCameraTurn(isOpen: boolean) {
  const [isScanning, setIsScanning] = useState(false);
  const { isEnabled } = useCameraScannerSelector();

  useEffect(() => {
    if (!isEnabled || !isOpen) setIsScanning(false);
  }, [isEnabled, isOpen]);

  return { isScanning: isOpen && isScanning, setIsScanning };
}

/**
 * The session form in a pop-up. During a camera scan it makes way, while the form goes on to take
 * the code, and then returns by itself.
 */
export function SessionPopup({
  title,
  visible,
  hideCancel,
  onCancel,
  children,
  ...inputs
}: SessionPopupProps) {
  const { height } = useWindowDimensions();
  const I18n = useTranslator();
  const loading = useSelector((state) => state.auth.loading);
  const error = useSelector((state) => state.auth.error);

  const { isScanning, setIsScanning } = useCameraTurn(visible);
  const showPopup = (isShown: boolean) => setIsScanning(!isShown);

  if (isScanning) return <SessionInputs {...inputs} showPopup={showPopup} hidden />;
  if (!visible) return null;

  return (
    <Alert
      visible
      title={title}
      style={{ maxHeight: height * 0.9 }}
      translator={I18n.t}
      cancelButtonConfig={{ showInHeader: true, hide: hideCancel, onPress: onCancel }}
    >
      <ErrorText error={error} />
      <SessionInputs {...inputs} showPopup={showPopup} loading={loading} />
      {children}
    </Alert>
  );
}
