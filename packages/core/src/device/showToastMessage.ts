import { isToastInForce, showToast, type ToastRequest } from '../platform/toast';
import { toastProvider } from './toastProvider';

export function showToastMessage(request: ToastRequest) {
  if (request.givesWay && isToastInForce()) return;
  toastProvider.setData({ title: request.text1, message: request.text2, type: request.type });
  showToast(request);
}
