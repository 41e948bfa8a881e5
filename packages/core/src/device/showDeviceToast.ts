import { showToastMessage } from './showToastMessage';
import type { ToastRequest } from './toasts';

/** Of several with one `subject` the user sees the last alone. */
export const showDeviceToast = (
  type: ToastRequest['type'],
  text1: string,
  text2: string,
  subject?: string,
) => showToastMessage({ type, position: 'bottom', bottomOffset: 20, text1, text2, subject });
