import { useSaveOnce } from '../store/useSaveOnce';
import { type Navigation, useNavigation } from './useNavigation';

/**
 * A write after which the screen is left: only once it has succeeded, and not if the user has
 * gone elsewhere in the meantime.
 */
export function useSaveAndLeave<Arguments extends unknown[]>(
  write: (...args: Arguments) => unknown,
  leave: (navigation: Navigation) => void,
) {
  const navigation = useNavigation();
  return useSaveOnce(write, () => {
    if (navigation.isFocused()) leave(navigation);
  });
}
