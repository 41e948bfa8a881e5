import { createContext, useContext, useEffect } from 'react';
import { listenToBackButton } from '../platform/listenToBackButton';
import { useStableCallback } from '../utils/hooks';

/** Tells whether the press has done something: nobody else is asked then. */
type BackListener = () => boolean;

type ListenToBack = (onBack: BackListener) => () => void;

/** How the phone's back button reaches what is drawn here. */
export const BackContext = createContext<ListenToBack>(listenToBackButton);

/** Hears of the phone's back button before those that were drawn earlier, while `isListening`. */
export function useBackButton(onBack: BackListener, isListening = true): void {
  const listen = useContext(BackContext);
  const tellLatest = useStableCallback(onBack);

  useEffect(
    () => (isListening ? listen(() => tellLatest() === true) : undefined),
    [isListening, listen, tellLatest],
  );
}

/** For what opens over a screen: the phone's back button closes it, and leads nowhere. */
export function useClosedByBack(isOpen: boolean, close: () => void): void {
  useBackButton(() => {
    close();
    return true;
  }, isOpen);
}

/** For a window of its own: Android tells it alone of the button, and not what is open in it. */
export function createBackListeners() {
  const listeners: BackListener[] = [];
  return {
    listen: (onBack: BackListener) => {
      listeners.unshift(onBack);
      return () => void listeners.splice(listeners.indexOf(onBack), 1);
    },
    goBack: () => listeners.some((onBack) => onBack()),
  };
}
