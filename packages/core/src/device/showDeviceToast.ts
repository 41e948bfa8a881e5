import type { ToastRequest } from '../platform/toast';
import { showToastMessage } from './showToastMessage';

export const showDeviceToast = (type: ToastRequest['type'], text1: string, text2: string) =>
  showToastMessage({ type, position: 'bottom', bottomOffset: 20, text1, text2 });
