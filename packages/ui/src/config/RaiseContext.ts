import { createContext, useCallback, useContext, useMemo, useState } from 'react';
import { Platform, type ViewStyle } from 'react-native';

/** Lifts the containers around an open dropdown over their neighbours; its answer lowers them. */
type Raise = () => () => void;

export const RaiseContext = createContext<Raise>(() => () => {});

// Android draws neighbours in the order of their elevation, but finds the touched one by `zIndex`.
export const raisedStyle: ViewStyle = {
  zIndex: 100,
  ...(Platform.OS === 'android' && { elevation: 10 }),
};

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
