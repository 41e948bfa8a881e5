import { noteTakenEntries } from '../store/unsavedEntries';
import { useScreenKey } from '../store/useScreenKey';
import { type Navigation, useNavigation } from './useNavigation';

/** Kept with the screen itself: whatever asks for it may be drawn anew before its user comes back. */
function runOnReturn({ addListener }: Navigation, step: () => void) {
  const stopWaiting = addListener('focus', () => {
    stopWaiting();
    step();
  });
}

/**
 * What follows a write that has succeeded: at once if the user is still there, else when he comes back.
 * He must not be taken away from where he is now, nor find what he has filled in again, and store it a
 * second time. `onReturn` is for a screen that stays below the one that follows it.
 */
export function useLeaving() {
  const navigation = useNavigation();
  const screenKey = useScreenKey();

  return (leave: (navigation: Navigation) => void, onReturn?: () => void) => {
    const leaveNow = () => {
      if (onReturn) runOnReturn(navigation, onReturn);
      leave(navigation);
    };
    if (navigation.isFocused()) {
      leaveNow();
      return;
    }
    // What the server has isn't lost with a logout from elsewhere.
    const endEntries = noteTakenEntries(screenKey);
    runOnReturn(navigation, () => {
      leaveNow();
      endEntries();
    });
  };
}
