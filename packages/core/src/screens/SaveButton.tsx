import { Button } from '@yav/ui';
import type { ComponentProps } from 'react';
import { type StoreAction, useDispatch } from '../store/useDispatch';
import { useFreshButton } from './useFreshButton';
import type { Navigation } from './useNavigation';
import { useSaveAndLeave } from './useSaveAndLeave';

type SaveButtonProps = Omit<ComponentProps<typeof Button>, 'onPress'> & {
  /** Gives the store action that writes. */
  write: () => StoreAction;
  /** Where the user goes after success; absent where he stays. */
  leave?: (navigation: Navigation) => void;
};

/**
 * Writes once for each press, and leaves the screen only when the server has taken it. One that has
 * just taken another's place waits until that can be seen.
 */
export function SaveButton({ write, leave, disabled = false, ...button }: SaveButtonProps) {
  const dispatch = useDispatch();
  const { save, isSaving } = useSaveAndLeave(() => dispatch(write()), leave);
  const isFresh = useFreshButton(button.title ?? button.iconName);
  return <Button {...button} disabled={disabled || isSaving || isFresh} onPress={() => save()} />;
}
