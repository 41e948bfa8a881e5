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

let shownToast: ToastRequest | null = null;

/** Appears in the host that was mounted last: that of the pop-up in front, if there is one. */
export function showToast(request: ToastRequest) {
  shownToast = request;
  ToastMessage.show({
    ...request,
    onHide: () => {
      if (shownToast === request) shownToast = null;
    },
  });
}

/** For a host that goes away: a save closes its pop-up, and its toast must still be read. */
export function moveToastToNextHost() {
  if (shownToast) showToast(shownToast);
}
