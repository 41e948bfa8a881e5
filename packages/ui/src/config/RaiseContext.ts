import { createContext, useCallback, useContext, useMemo, useState } from 'react';
import { Platform, type ViewStyle } from 'react-native';

/** Lifts the containers around an open dropdown over their neighbours; its answer lowers them. */
type Raise = () => () => void;

export const RaiseContext = createContext<Raise>(() => () => {});

/**
 * Android orders neighbours by their elevation. A change of `zIndex` would do too, but takes the
 * view out of the window for a moment: its text field would lose the keyboard.
 */
export const raisedStyle = Platform.select<ViewStyle>({
  android: { elevation: 10 },
  default: { zIndex: 100 },
});

/** For a container with a shadow, to be lifted by what opens inside it. */
export function useRaisable() {
  const raiseOuter = useContext(RaiseContext);
  const [nbOpen, setNbOpen] = useState(0);
  const raise = useCallback<Raise>(() => {
    const lowerOuter = raiseOuter();
    setNbOpen((count) => count + 1);
    return () => {
      lowerOuter();
      setNbOpen((count) => count - 1);
    };
  }, [raiseOuter]);
  const isRaised = nbOpen > 0;
  return useMemo(() => ({ raise, style: isRaised ? raisedStyle : undefined }), [raise, isRaised]);
}
