import { createContext, useContext, useEffect } from 'react';
import { listenToBackButton } from '../platform/listenToBackButton';
import { useStableCallback } from '../utils/hooks';

/** Tells whether the press has done something: nobody else is asked then. */
type BackListener = () => boolean;

type ListenToBack = (onBack: BackListener) => () => void;

/** How the phone's back button reaches what is drawn here. */
export const BackContext = createContext<ListenToBack>(listenToBackButton);

/** For what opens over a screen: the phone's back button closes it, and leads nowhere. */
export function useClosedByBack(isOpen: boolean, close: () => void): void {
  const listen = useContext(BackContext);
  const closeLatest = useStableCallback(close);

  useEffect(() => {
    if (!isOpen) return;
    return listen(() => {
      closeLatest();
      return true;
    });
  }, [isOpen, listen, closeLatest]);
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
