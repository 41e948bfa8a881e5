import ToastMessage from 'react-native-toast-message';
import type { ToastRequest } from '../device/showToastMessage';

export function showToast(request: ToastRequest) {
  ToastMessage.show(request);
}
