import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** How much the phone's own bars cover of a window that is as large as the screen. */
export function useCoveredEdges() {
  const insets = useContext(SafeAreaInsetsContext);
  return { paddingTop: insets?.top ?? 0, paddingBottom: insets?.bottom ?? 0 };
}
