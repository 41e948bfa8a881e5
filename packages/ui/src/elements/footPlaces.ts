import { Dimensions, Keyboard } from 'react-native';
import { getTouchedPlace } from '../config/touchedPlace';
import { isViewWithin, type NativeView } from '../platform/touchedView';

/** The mounted views that hold the main buttons of a screen. */
export const footViews = new Set<NativeView>();

/** Those that hold the buttons of a pop-up. */
export const popupFootViews = new Set<NativeView>();

export const isOutsideFoot = (view: NativeView) =>
  ![...footViews].some((foot) => isViewWithin(foot, view));

const followers = new Set<() => void>();

/** Calls the function whenever buttons come to the foot of a screen, or change their size there. */
export function followFoot(onChange: () => void) {
  // One for each call: several may give the same function.
  const follower = () => onChange();
  followers.add(follower);
  return () => {
    followers.delete(follower);
  };
}

export function reportFootChange() {
  for (const follower of followers) follower();
}

/** An icon that was touched lies within its button. */
const TOUCH_MARGIN = 16;

function getButtonPlaces(isInPopup: boolean) {
  const touched = getTouchedPlace();
  const views = [...(isInPopup ? popupFootViews : footViews)];
  return [
    touched && { top: touched.top - TOUCH_MARGIN, bottom: touched.bottom + TOUCH_MARGIN },
    ...views.map((view) => view.getBoundingClientRect?.()),
  ].filter((place) => place !== undefined);
}

type Message = {
  /** What the message takes of the window's height. */
  height: number;
  /** A pop-up covers the screen's own buttons, and has others. */
  isInPopup: boolean;
};

/** The keyboard lies over the window, which keeps its size. */
const getKeyboardTop = () => (Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined);

/**
 * How far from the window's lower edge a message can be seen, and covers neither the main buttons in
 * front nor what the user pressed last, and may want to press again.
 */
export function getFootHeight(message: Message): number {
  const { height } = Dimensions.get('window');
  const room = getKeyboardTop() ?? height;
  return (
    getButtonPlaces(message.isInPopup)
      // Hidden screens have no height. In a low window all is foot, and nothing is gained by rising.
      .filter(({ top, bottom }) => bottom > top && top > room / 2)
      .sort((left, right) => right.bottom - left.bottom)
      .reduce(
        (foot, { top, bottom }) =>
          height - bottom < foot + message.height ? Math.max(foot, height - top) : foot,
        height - room,
      )
  );
}
