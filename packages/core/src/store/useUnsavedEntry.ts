import { NavigationRouteContext } from '@react-navigation/native';
import { useStableCallback } from '@yav/ui';
import { useContext, useEffect } from 'react';
import { noteEntry } from './unsavedEntries';

/**
 * For what is typed or chosen on a screen and waits for a save: while `isUnsaved` says so, the way
 * back and the logout ask before it is lost. Forms and `useEnteredValue` do so by themselves.
 */
export function useUnsavedEntry(isUnsaved: () => boolean): void {
  const { key, name } = useContext(NavigationRouteContext) ?? {};
  const isUnsavedNow = useStableCallback(isUnsaved);

  // No layout effect: what stands in a menu that was left is still unsaved.
  useEffect(() => {
    if (key !== undefined && name !== undefined) {
      return noteEntry({ screen: { key, name }, isUnsaved: () => isUnsavedNow() === true });
    }
  }, [key, name, isUnsavedNow]);
}
