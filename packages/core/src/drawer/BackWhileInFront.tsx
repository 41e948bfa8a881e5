import { useNavigation } from '@react-navigation/native';
import { BackContext } from '@yav/ui';
import { type ReactNode, useCallback, useContext } from 'react';

/** What was left open on a screen behind the one in front doesn't take the back button from it. */
export function BackWhileInFront({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const listen = useContext(BackContext);
  const listenInFront = useCallback<typeof listen>(
    (onBack) => listen(() => navigation.isFocused() && onBack()),
    [listen, navigation],
  );
  return <BackContext.Provider value={listenInFront}>{children}</BackContext.Provider>;
}
