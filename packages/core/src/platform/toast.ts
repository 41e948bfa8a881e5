import ToastMessage from 'react-native-toast-message';

export type ToastRequest = {
  type: 'success' | 'error' | 'neutral';
  position: 'bottom' | 'top';
  bottomOffset?: number;
  topOffset?: number;
  text1: string;
  text2: string;
  onPress?: () => void;
};

export function showToast(request: ToastRequest) {
  ToastMessage.show(request);
}
