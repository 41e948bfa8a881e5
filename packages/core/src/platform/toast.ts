import ToastMessage from 'react-native-toast-message';

export type ToastRequest = {
  type: 'success' | 'error' | 'neutral';
  position: 'bottom' | 'top';
  bottomOffset?: number;
  topOffset?: number;
  text1: string;
  text2: string;
  onPress?: () => void;
  /** Not worth covering a toast that tells more, such as that something was not saved. */
  givesWay?: boolean;
};

/** A toast covers buttons: good news is read at a glance, bad news takes longer. */
const VISIBLE_MS = { success: 2000, neutral: 4000, error: 4000 };

let shownToast: ToastRequest | null = null;
let shownUntil = 0;

/** Whether a toast that gives way to no other is being read. */
export const isToastInForce = () =>
  shownToast !== null && !shownToast.givesWay && Date.now() < shownUntil;

/** Appears in the host that was mounted last: that of the pop-up in front, if there is one. */
export function showToast(request: ToastRequest) {
  shownToast = request;
  shownUntil = Date.now() + VISIBLE_MS[request.type];
  ToastMessage.show({
    ...request,
    visibilityTime: VISIBLE_MS[request.type],
    onHide: () => {
      if (shownToast === request) shownToast = null;
    },
  });
}

/** For a host that goes away: a save closes its pop-up, and its toast must still be read. */
export function moveToastToNextHost() {
  if (shownToast) showToast(shownToast);
}
