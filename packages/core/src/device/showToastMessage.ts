import { showToast } from '../platform/toast';
import { toastProvider } from './toastProvider';

export type ToastRequest = {
  type: 'success' | 'error' | 'neutral';
  position: 'bottom' | 'top';
  bottomOffset?: number;
  topOffset?: number;
  text1: string;
  text2: string;
  onPress?: () => void;
};

export function showToastMessage(request: ToastRequest) {
  toastProvider.setData({ title: request.text1, message: request.text2, type: request.type });
  showToast(request);
}
