import { getFootHeight } from '@yav/ui';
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

/** A toast that is touched as it goes stays for ever, unless it is hidden once more. */
const LEAVING_MS = 500;

let shownToast: ToastRequest | null = null;
let lastHiding: ReturnType<typeof setTimeout> | undefined;
let shownUntil = 0;
let popupHosts = 0;

/** Says that toasts appear in a pop-up now, until the given function is called. */
export function addPopupHost() {
  popupHosts += 1;
  return () => {
    popupHosts -= 1;
  };
}

/** What a toast of three lines takes of the window, with the space below it. */
const TOAST_HEIGHT = 120;
const GAP = 8;

/** What a toast takes to slide in, over the buttons at the foot. */
const ARRIVAL_MS = 500;

const placeWatchers = new Set<() => void>();
let place = { rise: 0, isTouchable: false };
let arrival: ReturnType<typeof setTimeout> | undefined;

/**
 * How far toasts stand above their own place, to leave buttons free, and whether they take touches:
 * one that is on its way would take those that are meant for the buttons below it.
 */
export const toastPlace = {
  watch: (watcher: () => void) => {
    placeWatchers.add(watcher);
    return () => {
      placeWatchers.delete(watcher);
    };
  },
  get: () => place,
};

/** After a refusal the user presses the same button again. */
function getRise({ bottomOffset = 0 }: ToastRequest) {
  const footHeight = getFootHeight({ height: TOAST_HEIGHT, isInPopup: popupHosts > 0 });
  return Math.max(0, footHeight + GAP - bottomOffset);
}

function movePlace(changes: Partial<typeof place>) {
  place = { ...place, ...changes };
  for (const watcher of placeWatchers) watcher();
}

/** For buttons that come after the toast: those of the record that was saved and read again. */
export function keepFootFree() {
  if (shownToast) movePlace({ rise: Math.max(place.rise, getRise(shownToast)) });
}

/** A toast that is gone waits unseen below its place: risen, it would take the touches of buttons. */
function lowerHiddenToast() {
  if (!shownToast) movePlace({ rise: 0 });
}

/** Whether a toast that gives way to no other is being read. */
export const isToastInForce = () =>
  shownToast !== null && !shownToast.givesWay && Date.now() < shownUntil;

/** Appears in the host that was mounted last: that of the pop-up in front, if there is one. */
export function showToast(request: ToastRequest) {
  shownToast = request;
  shownUntil = Date.now() + VISIBLE_MS[request.type];
  movePlace({ rise: getRise(request), isTouchable: false });
  clearTimeout(arrival);
  arrival = setTimeout(() => movePlace({ isTouchable: true }), ARRIVAL_MS);
  clearTimeout(lastHiding);
  lastHiding = setTimeout(() => {
    if (shownToast === request) ToastMessage.hide();
  }, VISIBLE_MS[request.type] + LEAVING_MS);
  ToastMessage.show({
    ...request,
    visibilityTime: VISIBLE_MS[request.type],
    onHide: () => {
      if (shownToast !== request) {
        // The end of the one before takes with it a toast that comes in the same moment.
        moveToastToNextHost();
        return;
      }
      shownToast = null;
      clearTimeout(arrival);
      movePlace({ isTouchable: false });
      setTimeout(lowerHiddenToast, LEAVING_MS);
    },
  });
}

/** For a host that goes away: a save closes its pop-up, and its toast must still be read. */
export function moveToastToNextHost() {
  if (shownToast) showToast(shownToast);
}
