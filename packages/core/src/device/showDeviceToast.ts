import { showToastMessage } from './showToastMessage';
import type { ToastRequest } from './toasts';

export const showDeviceToast = (type: ToastRequest['type'], text1: string, text2: string) =>
  showToastMessage({ type, position: 'bottom', bottomOffset: 20, text1, text2 });
