import { Alert } from '@yav/ui';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSelector } from '../store/useSelector';
import { useTranslator } from '../translations/useTranslator';
import { ErrorText } from './ErrorText';
import { SessionInputs, type SessionInputsProps } from './SessionInputs';

type SessionPopupProps = Omit<SessionInputsProps, 'loading' | 'hidden'> & {
  title?: string | null;
  visible: boolean;
  /** During a camera scan the dialog makes way, while the form goes on to take the code. */
  isScanning?: boolean;
  hideCancel: boolean;
  onCancel: () => void;
  children?: ReactNode;
};

/** The session form in a pop-up. */
export function SessionPopup({
  title,
  visible,
  isScanning = false,
  hideCancel,
  onCancel,
  children,
  ...inputs
}: SessionPopupProps) {
  const { height } = useWindowDimensions();
  const I18n = useTranslator();
  const loading = useSelector((state) => state.auth.loading);
  const error = useSelector((state) => state.auth.error);

  if (isScanning) return <SessionInputs {...inputs} hidden />;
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
      <SessionInputs {...inputs} loading={loading} />
      {children}
    </Alert>
  );
}
